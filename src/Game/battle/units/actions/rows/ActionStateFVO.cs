/// <summary>One state of an action, and how often it is played.</summary>
public class ActionStateFVO
{
    public FactoryOrder stateId = new();
    public bool bPlayTimes;
    public string timesSource = "";
    public string customDataTag = "";
    public long timesRate_SN;
}

/// <summary>The record of a buff.</summary>
public class BuffBaseCA : CABase
{
    public string baseEffect = "";
    public bool isBindAction;
    public bool isNotChangePos;
    public FactoryOrder sound = new();
}

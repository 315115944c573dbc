/// <summary>The record of time for buffs of one group.</summary>
public class BuffAdjustSustainTimeByBuffTypeCA : BuffBaseCA
{
    public int frame;
    public string customTag = "";
    public FactoryOrder buffType = new();
    public bool isAddTime;
}

/// <summary>The record of a change to how long buffs of one record last.</summary>
public class BuffAdjustSustainTimeByIdCA : BuffAdjustSustainBaseCA
{
    public FactoryOrder buff = new();
}

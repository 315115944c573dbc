/// <summary>The record of a change to how long buffs of one group last.</summary>
public class BuffAdjustSustainTimeByBuffTypeSustainCA : BuffAdjustSustainBaseCA
{
    public FactoryOrder buffType = new();
}

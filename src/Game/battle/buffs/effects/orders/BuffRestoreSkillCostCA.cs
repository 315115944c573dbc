/// <summary>The record of a card with its own cost.</summary>
public class BuffRestoreSkillCostCA : BuffBaseCA
{
    public FactoryOrder cardId = new();
}

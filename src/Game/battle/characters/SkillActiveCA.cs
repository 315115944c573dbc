/// <summary>The record of a skill that a card plays.</summary>
public class SkillActiveCA : SkillBaseCA
{
    public FactoryOrder cardID = new();
}

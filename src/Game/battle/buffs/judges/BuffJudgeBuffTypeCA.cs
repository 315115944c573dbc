/// <summary>The record of a question about a group of buffs.</summary>
public class BuffJudgeBuffTypeCA : BuffBaseCA
{
    public FactoryOrder buffTypeFO = new();
}

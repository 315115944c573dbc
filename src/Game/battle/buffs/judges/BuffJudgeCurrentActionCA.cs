/// <summary>The record of a question about an action.</summary>
public class BuffJudgeCurrentActionCA : BuffBaseCA
{
    public FactoryOrder actionId = new();
}

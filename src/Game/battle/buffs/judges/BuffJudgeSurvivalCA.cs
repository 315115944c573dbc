/// <summary>The record of a question about who is left.</summary>
public class BuffJudgeSurvivalCA : BuffBaseCA
{
    public bool isIncludeSummon;
}

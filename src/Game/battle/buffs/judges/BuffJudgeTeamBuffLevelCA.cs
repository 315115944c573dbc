/// <summary>The record of a question about a side's buff.</summary>
public class BuffJudgeTeamBuffLevelCA : BuffBaseCA
{
    public FactoryOrder buff = new();

    /// <summary>The name of an <see cref="Enum_Buff.JudgeType"/>.</summary>
    public string judgeType = "";

    public int level;
}

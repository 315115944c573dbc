/// <summary>The record of a question about how fast energy comes.</summary>
public class BuffJudgeCostRestoreCA : BuffBaseCA
{
    /// <summary>The name of an <see cref="Enum_Buff.JudgeType"/>.</summary>
    public string judgeType = "";

    public long compareValue_SN;

    /// <summary>Compares with what the crew brings together, not with the number.</summary>
    public bool compareWithTeamData;
}

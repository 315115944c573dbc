/// <summary>The record of a question about energy.</summary>
public class BuffJudgeCostCA : BuffBaseCA
{
    /// <summary>The name of an <see cref="Enum_Buff.JudgeType"/>.</summary>
    public string judgeType = "";

    public long compareValue_SN;
    public string skillRateTag = "";
}

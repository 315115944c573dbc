/// <summary>The record of a question about hit points.</summary>
public class BuffJudgeHpPrecentCA : BuffBaseCA
{
    /// <summary>The name of an <see cref="Enum_Buff.JudgeType"/>.</summary>
    public string judgeType = "";

    public long value_SN;
    public string tag = "";
}

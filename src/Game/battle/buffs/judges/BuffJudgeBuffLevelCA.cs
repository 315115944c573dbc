/// <summary>The record of a question about the levels of a buff.</summary>
public class BuffJudgeBuffLevelCA : BuffBaseCA
{
    public FactoryOrder judgeBuffId = new();
    public int judgeLevel;

    /// <summary>The name of an <see cref="Enum_Buff.JudgeType"/>.</summary>
    public string judgeType = "";
}

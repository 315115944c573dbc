/// <summary>The record of a question about a tag.</summary>
public class BuffJudgeTagCA : BuffBaseCA
{
    public FactoryOrder judgeTagId = new();
    public int judgeTagNum;

    /// <summary>The name of an <see cref="Enum_Buff.JudgeType"/>.</summary>
    public string judgeType = "";
}

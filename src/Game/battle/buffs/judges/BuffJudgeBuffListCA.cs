/// <summary>The record of a question about a list of buffs.</summary>
public class BuffJudgeBuffListCA : BuffBaseCA
{
    public List<BuffJudgeBuffListFVO> buffList = [];

    /// <summary>The name of an <see cref="Enum_Buff.JudgeType"/>.</summary>
    public string compareType = "";

    public int num;
}

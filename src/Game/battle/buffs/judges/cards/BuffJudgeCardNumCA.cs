/// <summary>The record of a question about the number of cards.</summary>
public class BuffJudgeCardNumCA : CardCountCA
{
    /// <summary>The name of an <see cref="Enum_Buff.JudgeType"/>.</summary>
    public string judgeType = "";

    public int cardNum;
}

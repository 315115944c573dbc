/// <summary>The record of a question about a card's tags.</summary>
public class BuffJudgeCardTagCA : BuffBaseCA
{
    public List<CardTagFVO> judgeTagList = [];

    /// <summary>The name of an <see cref="Enum_Buff.CheckTagType"/>.</summary>
    public string judgeType = "";
}

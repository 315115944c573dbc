/// <summary>The record of tags of cards that go.</summary>
public class BuffDiscardCardByTagCA : BuffDiscardCardCA
{
    public bool isDiscardOther;
    public List<CardTagFVO> tagList = [];
    public string tagType = "";
    public long cost_SN;

    /// <summary>The name of an <see cref="Enum_Buff.JudgeType"/>.</summary>
    public string judgeType = "";
}

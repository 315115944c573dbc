/// <summary>The record of a condition that counts played cards that have certain tags and lack others.</summary>
public class LeaderCardConditionUseCardByTagCA : LeaderCardConditionBaseCA
{
    public List<CardTagFVO> tagList = [];
    public string tagType = "";

    /// <summary>Any other card in between starts the count anew.</summary>
    public bool isContinue;

    public List<CardTagFVO> reverseTagList = [];
    public string reverseTagType = "";
    public bool isTimeProg;
    public int progAddNum;
}

/// <summary>The record of a condition that looks whether the side has so many cards with certain tags.</summary>
public class LeaderCardConditionCardNumByTagCA : LeaderCardConditionBaseCA
{
    public bool isIncludeDeck;
    public bool isIncludeHand;
    public bool isIncludeGrave;
    public List<CardTagFVO> tagList = [];
    public string tagType = "";
    public string judgeType = "";
    public int cardNum;
}

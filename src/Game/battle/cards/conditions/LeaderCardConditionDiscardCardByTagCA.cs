/// <summary>The record of a condition that counts thrown away cards with certain tags.</summary>
public class LeaderCardConditionDiscardCardByTagCA : LeaderCardConditionBaseCA
{
    public List<CardTagFVO> tagList = [];
    public string tagType = "";
}

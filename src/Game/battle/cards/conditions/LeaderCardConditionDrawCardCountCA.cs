/// <summary>The record of a condition that counts the cards that come into a hand.</summary>
public class LeaderCardConditionDrawCardCountCA : LeaderCardConditionBaseCA
{
    public bool isOnlyDeck;
    public List<CardTagFVO> tagList = [];
    public string tagType = "";
    public bool isTimeProg;
    public int progAddNum;
}

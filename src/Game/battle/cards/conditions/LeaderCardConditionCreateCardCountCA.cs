/// <summary>The record of a condition that counts cards that are made, or made into others.</summary>
public class LeaderCardConditionCreateCardCountCA : LeaderCardConditionBaseCA
{
    public List<CardTagFVO> tagList = [];
    public string tagType = "";
    public bool isTimeProg;
    public int progAddNum;
}

/// <summary>The record of a condition that counts the heals of certain units.</summary>
public class LeaderCardConditionHealUnitCA : LeaderCardConditionBaseCA
{
    public string targetType = "";
    public List<UnitTagFVO> tagList = [];
    public string tagType = "";
    public bool isTimeProg;
    public int progAddNum;
}

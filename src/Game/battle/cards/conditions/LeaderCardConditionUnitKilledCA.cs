/// <summary>The record of a condition that counts certain units that fall.</summary>
public class LeaderCardConditionUnitKilledCA : LeaderCardConditionBaseCA
{
    public string targetType = "";
    public List<UnitTagFVO> tagList = [];
    public string tagType = "";
}

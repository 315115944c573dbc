/// <summary>The record of a certain unit's return.</summary>
public class BuffReviveUnitCA : BuffBaseCA
{
    public string team = "";
    public FactoryOrder unit = new();
    public List<UnitTagFVO> targetTagList = [];
    public FactoryOrder buff = new();
}

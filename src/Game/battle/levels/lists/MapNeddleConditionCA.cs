/// <summary>What a pin on the world map waits for.</summary>
public class MapNeddleConditionCA : CABase
{
    public List<LevelConditionFVO> LevelConditionList = [];
    public List<QuestConditionFVO> QuestConditionList = [];
    public List<ItemConditionFVO> ItemConditionList = [];
}

/// <summary>What a pin on the world map waits for. The map reads its record alone.</summary>
public class MapNeddleCondition(MapNeddleConditionCA ca) : Product(ca)
{
    public new MapNeddleConditionCA ca => (MapNeddleConditionCA)base.ca;
}

/// <summary>What a pin on the world map waits for.</summary>
public class MapNeddleConditionCA : CABase
{
    public List<LevelConditionFVO> LevelConditionList = [];
    public List<QuestConditionFVO> QuestConditionList = [];
    public List<ItemConditionFVO> ItemConditionList = [];
}

/// <summary>Something that must be owned.</summary>
public class ItemConditionFVO
{
    public FactoryOrder condition = new();
    public int num;
}

/// <summary>A battle that must be won first.</summary>
public class LevelConditionFVO
{
    public FactoryOrder condition = new();
}

/// <summary>An errand that must be under way.</summary>
public class QuestConditionFVO
{
    public FactoryOrder condition = new();
}

/// <summary>The conditions of a pin on the world map. The map only uses its record.</summary>
public class MapNeddleCondition(MapNeddleConditionCA ca) : Product(ca)
{
    public new MapNeddleConditionCA ca => (MapNeddleConditionCA)base.ca;
}

/// <summary>The record of the conditions of a pin on the world map.</summary>
public class MapNeddleConditionCA : CABase
{
    [Obsolete, Property("前置关卡列表", Columns = "condition")] public List<LevelConditionFVO> LevelConditionList = [];
    [Obsolete, Property("拥有任务列表", Columns = "condition")] public List<QuestConditionFVO> QuestConditionList = [];

    [Property("拥有物品列表", Columns = "condition#num")]
    [WithoutField("等级条件", "lvCondition", Enum_System.PropertyType.Int)]
    [Obsolete] public List<ItemConditionFVO> ItemConditionList = [];
}

/// <summary>An item that the player must own.</summary>
public class ItemConditionFVO
{
    [Reference("物品", "ItemFactory#SourceMaterialFactory#EquipmentFactory")] public FactoryOrder condition = new();
    [Property("物品数量|大于等于")] public int num = 1;
}

/// <summary>A battle that must be won first.</summary>
public class LevelConditionFVO
{
    [Reference<LevelFactory>("关卡")] public FactoryOrder condition = new();
}

/// <summary>A quest that must be active.</summary>
public class QuestConditionFVO
{
    [Reference("任务", "QuestFactory")] public FactoryOrder condition = new();
}

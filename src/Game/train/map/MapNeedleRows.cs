namespace R.MapEvent;

/// <summary>A reward of a pin.</summary>
public class MapNeedleAwardInfo
{
    [Reference("物品", "ItemFactory#SourceMaterialFactory#EquipmentFactory#ListFactory#UnitFactory#HomeWeaponFactory")] public FactoryOrder id = new();
    [Property("物品数量")] public int num;
}

/// <summary>A condition of a pin.</summary>
[ByFactory]
public class MapNeedleConditionInfo
{
    public FactoryOrder id = new();
}

/// <summary>Things that the player must own before a pin shows.</summary>
public class MapNeedleConditionItemInfo
{
    [Reference("物品", "ItemFactory#SourceMaterialFactory")] public FactoryOrder id = new();
    [Property("物品数量|大于等于")] public int num = 1;
}

/// <summary>Names a pin.</summary>
public class MapNeedleInfo
{
    [Reference<MapNeedleFactory>("大世界插针")] public FactoryOrder id = new();
}

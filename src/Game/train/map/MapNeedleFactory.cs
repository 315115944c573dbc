namespace R.MapEvent;

/// <summary>The records of pins on the world map.</summary>
public class MapNeedleFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "大世界插针工厂";
    }

    public override void RegMods()
    {
        base.RegMods();
        RegMod("大世界剧情插针", typeof(MapNeedle), typeof(MapNeedleCA));
    }

    /// <summary>What must have happened or be owned before a pin shows.</summary>
    internal static void RegConditions(ModSchema schema, string items)
    {
        Condition(schema, "LevelBefore", "关卡检测列表", "关卡", "LevelFactory");
        Condition(schema, "ParagraphBefore", "段落检测列表", "段落", "ParagraphFactory");
        Condition(schema, "LevelConditions", "前置关卡列表", "关卡", "LevelFactory");
        Condition(schema, "QuestConditions", "拥有任务列表", "任务", "QuestFactory");
        schema.List<MapNeedleConditionItemInfo>("ItemConditions", "拥有物品列表", "id#num");
        schema.Reference("id", "物品", items);
        schema.Whole("num", "物品数量|大于等于", 1);
        schema.End();
        Condition(schema, "EquipmentConditions", "拥有装备列表", "装备", "EquipmentFactory");
        Condition(schema, "UnitConditions", "拥有角色列表", "单位", "UnitFactory");
    }

    private static void Condition(ModSchema schema, string key, string label, string item, string factory)
    {
        schema.List<MapNeedleConditionInfo>(key, label, "id");
        schema.Reference("id", item, factory);
        schema.End();
    }
}

/// <summary>The records of what the train meets on its way.</summary>
public class AFKEventFactory : FactoryBase
{
    internal const string Fight = "关卡事件";
    internal const string Pin = "插针停车点";
    internal const string Reward = "奖励事件";
    internal const string Box = "点击宝箱";
    internal const string Spot = "点击关卡";
    internal const string Pollution = "污染点击事件";
    internal const string Dungeon = "点击副本事件";

    /// <summary>Places beside the road where a fight can be started.</summary>
    internal const string PlacedKinds = $"{Spot},{Pollution},{Dungeon}";

    private const string Plain = "基础事件";
    private const string City = "城市事件";
    private const string Robbery = "打劫列车事件";

    public override void Init()
    {
        base.Init();
        nameCN = "挂机事件工厂";
    }

    public override void RegMods()
    {
        base.RegMods();
        RegMod(Plain, typeof(TrainBaseEvent), typeof(TrainBaseEventCA));
        RegMod(City, typeof(TrainStationEvent), typeof(TrainStationEventCA));
        RegMod(Fight, typeof(TrainLevelEvent), typeof(TrainLevelEventCA));
        RegMod(Reward, typeof(TrainRewardEvent), typeof(TrainRewardEventCA));
        RegMod(Box, typeof(TrainBoxEvent), typeof(TrainBoxEventCA));
        RegMod(Spot, typeof(TrainClickLevelEvent), typeof(TrainClickLevelEventCA));
        RegMod(Pollution, typeof(TrainPolluteClickLevelEvent), typeof(TrainPolluteClickLevelEventCA));
        RegMod(Dungeon, typeof(TrainDungeonClickLevelEvent), typeof(TrainDungeonClickLevelEventCA));
        RegMod(Pin, typeof(TrainNeedleEvent), typeof(TrainNeedleEventCA));
        RegMod(Robbery, typeof(TrainRobEvent), typeof(TrainRobEventCA));
    }

    /// <summary>Scripts check the conditions under which a pin is shown: its record has no fields for them.</summary>
    public override void RegProperties()
    {
        base.RegProperties();
        var pin = new ModSchema(this, Pin);
        RegCondition(pin, "LevelBefore", "关卡检测列表", "关卡", nameof(LevelFactory));
        RegCondition(pin, "ParagraphBefore", "段落检测列表", "段落", nameof(ParagraphFactory));
        RegCondition(pin, "LevelConditions", "前置关卡列表", "关卡", nameof(LevelFactory));
        RegCondition(pin, "QuestConditions", "拥有任务列表", "任务", "QuestFactory");
        pin.List<MapNeedleConditionItemInfo>("ItemConditions", "拥有物品列表", "id#num");
        pin.Reference("id", "物品", "ItemFactory#SourceMaterialFactory#EquipmentFactory");
        pin.Whole("num", "物品数量|大于等于", 1);
        pin.End();
        RegCondition(pin, "EquipmentConditions", "拥有装备列表", "装备", nameof(EquipmentFactory));
        RegCondition(pin, "UnitConditions", "拥有角色列表", "单位", nameof(UnitFactory));
        pin.Whole("lvCondition", "等级条件");
        pin.Flag("justOnce", "单次插针");
    }

    private static void RegCondition(in ModSchema pin, string key, string label, string item, string factory)
    {
        pin.List<MapNeedleConditionInfo>(key, label, "id");
        pin.Reference("id", item, factory);
        pin.End();
    }
}

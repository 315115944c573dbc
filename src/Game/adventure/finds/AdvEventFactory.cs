/// <summary>The records of what the player can do something with in the arena.</summary>
public class AdvEventFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "大冒险资源";
        _memoryPoolCapacityEach = _memoryPoolCapacityTotal = 20;
    }

    public override void RegMods()
    {
        base.RegMods();
        RegMod("AdvEvent", typeof(AdvEvent), typeof(AdvEventCA));
        RegMod("挖矿模型", typeof(MineEvent), typeof(MineEventCA));
    }

    public override void RegProperties()
    {
        base.RegProperties();
        var all = new ModSchema(this, "");
        all.Word("name", "名称");
        all.Word("modelUrl", "素材路径");
        all.Whole("dropNum", "掉落数量");
        all.Reference("dropItemId", "掉落物品", "ExpItemFactory");
        all.Whole("proportion", "权重系数");
        all.Whole("range", "触发范围");
        all.Whole("timeAction", "操作时间");
        new ModSchema(this, "挖矿模型").Whole("mineNum", "可挖矿次数", "1");
    }
}

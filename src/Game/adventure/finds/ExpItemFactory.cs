/// <summary>The records of what lies about in the arena to be picked up.</summary>
public class ExpItemFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "大冒险掉落";
        _memoryPoolCapacityEach = _memoryPoolCapacityTotal = 20;
    }

    public override void RegMods()
    {
        base.RegMods();
        RegMod("ExpItem", typeof(ExpItem), typeof(ExpItemCA));
        RegMod("矿石", typeof(MineItem), typeof(MineItemCA));
    }

    public override void RegProperties()
    {
        base.RegProperties();
        var all = new ModSchema(this, "");
        all.Whole("exp", "经验值", "0");
        all.Number("stillTime", "持续时间", "0");
        all.Number("timeMin", "最小时间", "0");
        all.Number("timeMax", "最大时间", "0");
        all.Word("modelUrl", "资源路劲");
        all.Number("distance", "吸附距离", "0");
        all.Number("jumpPower", "弹跳高度", "1");
        all.Whole("jumpNum", "弹跳次数", "1");
        all.Number("duration", "持续时间", "1");
        new ModSchema(this, "矿石").Whole("diamond", "钻石数量", "1");
    }
}

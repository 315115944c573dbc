/// <summary>The records of the arena's buffs.</summary>
public class AdvBuffFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "大冒险buff";
        _memoryPoolCapacityEach = _memoryPoolCapacityTotal = 1;
    }

    public override void RegMods()
    {
        base.RegMods();
        RegMod("AdvBuff", typeof(AdvBuffBase), typeof(AdvBuffCA));
        RegMod("落雷", typeof(EleBuff), typeof(EleBuffCA));
        RegMod("点燃", typeof(FireBuff), typeof(FireBuffCA));
        RegMod("冻结", typeof(FreezeBuff), typeof(FreezeBuffCA));
        RegMod("击退", typeof(ChargeBuff), typeof(ChargeBuffCA));
    }

    public override void RegProperties()
    {
        base.RegProperties();
        var all = new ModSchema(this, "");
        all.Word("name", "名称");
        all.Word("fxUrl", "特效路径");
        all.Reference("audio", "攻击音效", "SoundFactory");
        new ModSchema(this, "落雷").Whole("damage", "落雷伤害", "0");
        var fire = new ModSchema(this, "点燃");
        fire.Number("stillTime", "持续时间", "0");
        fire.Whole("damage", "每秒伤害", "0");
        var frost = new ModSchema(this, "冻结");
        frost.Number("downEvery", "每次降低", "0");
        frost.Number("downMax", "最大降低", "0");
        frost.Number("stillTime", "持续时间", "0");
        new ModSchema(this, "击退").Number("distance", "距离", "0");
    }
}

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
}

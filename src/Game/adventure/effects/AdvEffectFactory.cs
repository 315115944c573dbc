/// <summary>The records of the arena's effects.</summary>
public class AdvEffectFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "大冒险特效";
        _memoryPoolCapacityEach = _memoryPoolCapacityTotal = 5;
    }

    public override void RegMods()
    {
        base.RegMods();
        RegMod("AdvEffect", typeof(AdvEffect), typeof(AdvEffectCA));
    }
}

/// <summary>The records of the arena's foes.</summary>
public class AdvUnitFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "大冒险单位";
        _memoryPoolCapacityEach = _memoryPoolCapacityTotal = 5;
    }

    public override void RegMods()
    {
        base.RegMods();
        RegMod("AdvUnit", typeof(AdvUnit), typeof(AdvUnitCA));
    }
}

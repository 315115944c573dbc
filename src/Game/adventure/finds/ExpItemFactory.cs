/// <summary>The records of the arena's pick-ups.</summary>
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
}

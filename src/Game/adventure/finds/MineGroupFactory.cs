/// <summary>The records of places where mines may appear.</summary>
public class MineGroupFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "大冒险刷矿";
        _memoryPoolCapacityEach = _memoryPoolCapacityTotal = 20;
    }

    public override void RegMods()
    {
        base.RegMods();
        RegMod("MineGroup", typeof(MineGroup), typeof(MineGroupCA));
    }
}

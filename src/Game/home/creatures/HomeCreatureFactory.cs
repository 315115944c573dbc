/// <summary>The records of the creatures in furniture.</summary>
public class HomeCreatureFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "家园生物";
        _memoryPoolCapacityEach = 10;
        _memoryPoolCapacityTotal = 100;
    }

    public override void RegMods()
    {
        base.RegMods();
        RegMod("生物", typeof(HomeCreature), typeof(HomeCreatureCA));
        RegMod("植物", typeof(HomePlant), typeof(HomePlantCA));
        RegMod("鱼", typeof(HomeFish), typeof(HomeFishCA));
    }
}

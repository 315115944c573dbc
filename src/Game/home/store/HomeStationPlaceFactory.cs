/// <summary>The shops on platforms; scripts add their properties.</summary>
public class HomeStationPlaceFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "车站店面";
    }

    public override void RegMods()
    {
        base.RegMods();
        RegMod("基础店面", typeof(HomeStationPlace), typeof(HomeStationPlaceCA));
    }
}

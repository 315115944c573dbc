namespace tarn.home;

/// <summary>Rooms that are furnished in one go.</summary>
public class HomeTemplateFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "家具模板";
    }

    public override void RegMods()
    {
        base.RegMods();
        RegMod("主题", typeof(HomeTemplate), typeof(HomeTemplateCA));
    }
}

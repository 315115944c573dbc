using tarn.home;

/// <summary>The kinds of coach.</summary>
public class HomeCoachFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "车厢";
    }

    public override void RegMods()
    {
        base.RegMods();
        RegMod("车厢属性", null, typeof(CoachCA));
    }
}

/// <summary>The records of how coaches look.</summary>
public class HomeCoachSkinFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "车厢皮肤";
    }

    public override void RegMods()
    {
        base.RegMods();
        RegMod("默认", typeof(HomeCoachSkin), typeof(HomeCoachSkinCA));
    }
}

/// <summary>The records of the coaches' weapons.</summary>
public class HomeWeaponFactory : FactoryBase
{
    private const string Ram = "车厢撞角";

    public override void Init()
    {
        base.Init();
        nameCN = "车厢武器";
    }

    public override void RegMods()
    {
        base.RegMods();
        RegMod("车厢武器", typeof(HomeWeapon), typeof(HomeWeaponCA));
        RegMod(Ram, typeof(HomeStrike), typeof(HomeStrikeCA));
    }
}

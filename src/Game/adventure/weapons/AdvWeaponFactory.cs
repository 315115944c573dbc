/// <summary>The records of the player's weapons in the arena.</summary>
public class AdvWeaponFactory : FactoryBase
{
    private const string Pistol = "电磁手枪";

    public override void Init()
    {
        base.Init();
        nameCN = "大冒险武器";
    }

    public override void RegMods()
    {
        base.RegMods();
        RegMod("AdvWeapon", null, typeof(AdvWeaponCA));
        RegMod(Pistol, typeof(ElePistol), typeof(ElePistolCA));
        RegMod("狙击枪", typeof(Snipe), typeof(AdvWeaponCA));
        RegMod("榴弹炮", typeof(Howitzer), typeof(AdvWeaponCA));
        RegMod("激光枪", typeof(LaserGun), typeof(AdvWeaponCA));
        RegMod("喷火器", typeof(Flamethrower), typeof(AdvWeaponCA));
        RegMod("飞斧", typeof(FlyAxe), typeof(AdvWeaponCA));
    }
}

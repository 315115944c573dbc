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

    public override void RegProperties()
    {
        base.RegProperties();
        var all = new ModSchema(this, "");
        all.Number("speed", "子弹速度", "20");
        all.Whole("bulletMax", "子弹数量", "6");
        all.Reference("bullet", "子弹", "AdvBulletFactory");
        all.Word("modelUrl", "模型地址");
        all.Word("animeUrl", "切换动作");
        all.Number("atkRange", "攻击范围", "10");
        var pistol = new ModSchema(this, Pistol);
        pistol.Whole("damage", "基础伤害", "6");
        pistol.Number("detalTime", "射击CD", "0.3");
        pistol.Whole("distance", "子弹飞行距离", "100");
        pistol.Number("aoe", "范围伤害", "0");
        pistol.Whole("bulletTotal", "子弹容量", "9999");
    }
}

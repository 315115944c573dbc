/// <summary>The records of the bullets of the arena and of the coaches' guns.</summary>
public class AdvBulletFactory : FactoryBase
{
    private const string Thrown = "抛物线子弹", Launcher = "子弹发射器模型", Standing = "持续范围伤害子弹";

    public override void Init()
    {
        base.Init();
        nameCN = "大冒险子弹";
        _memoryPoolCapacityEach = _memoryPoolCapacityTotal = 20;
    }

    public override void RegMods()
    {
        base.RegMods();
        RegMod("AdvBullet", typeof(AdvBullet), typeof(AdvBulletCA));
        RegMod(Thrown, typeof(AdvParabolaBullet), typeof(AdvParabolaBulletCA));
        RegMod(Launcher, typeof(AdvInitBullet), typeof(AdvInitBulletCA));
        RegMod(Standing, typeof(AdvLoopBullet), typeof(AdvLoopBulletCA));
    }

    public override void RegProperties()
    {
        base.RegProperties();
        var all = new ModSchema(this, "");
        all.Word("name", "子弹名称");
        all.Word("modelUrl", "子弹图形");
        all.Number("speed", "子弹速度", "0");
        all.Number("destoryTime", "销毁时间", "0");
        all.Reference("audio", "攻击音效", "SoundFactory");
        all.Reference("hit", "打击特效", "AdvEffectFactory");
        var standing = new ModSchema(this, Standing);
        standing.Number("size", "子弹长度", "0");
        standing.Number("time", "移动时间", "0");
        standing.Number("aeo", "攻击范围", "0");
        var thrown = new ModSchema(this, Thrown);
        thrown.Number("aoeRange", "落地后的攻击范围，单位为米，-1为不造成范围伤害", "0");
        thrown.Number("height", "飞行高度", "0");
        var launcher = new ModSchema(this, Launcher);
        launcher.Reference("weaponid", "使用武器id", "EnemyWeaponFactory");
        launcher.Flag("isShowView", "显示武器外观", "False");
        launcher.Number("delayFire", "开火时间", "0");
    }
}

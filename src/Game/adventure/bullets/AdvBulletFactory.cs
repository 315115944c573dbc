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
}

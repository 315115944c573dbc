using System.Xml;

/// <summary>The records of bullets.</summary>
public partial class BulletFactory : FactoryBase
{
    private const string Ground = "地面直线弹";
    private const string Grenade = "抛物线";
    private const string _commonMod = $"追踪,追踪旋转,冲击波,{Ground},{Grenade},镭射,拖尾特效专用,直线飞行,UI动画";

    public override void Init()
    {
        base.Init();
        nameCN = "子弹";
        _memoryPoolCapacityEach = 20;
        _memoryPoolCapacityTotal = 50;
    }

    public override void RegMods()
    {
        RegMod("追踪", typeof(BulletWithTarget), typeof(BulletWithTargetCA));
        RegMod("追踪旋转", typeof(BulletWithTargetRandom), typeof(BulletWithTargetRandomCA));
        RegMod("冲击波", typeof(BulletWave), typeof(BulletWaveCA));
        RegMod(Ground, typeof(BulletToGround), typeof(BulletToGroundCA));
        RegMod(Grenade, typeof(BulletGrenade), typeof(BulletGrenadeCA));
        RegMod("镭射", typeof(BulletLaser), typeof(BulletLaserCA));
        RegMod("拖尾特效专用", typeof(BulletEffectTrail), typeof(BulletEffectTrailCA));
        RegMod("直线飞行", typeof(BulletStraight), typeof(BulletStraightCA));
        RegMod("UI动画", typeof(BulletUI), typeof(BulletUICA));
        RegMod("悬浮", typeof(BulletSuspend), typeof(BulletSuspendCA));
    }

    public override void RegProperties()
    {
        RegIdentity();
        var common = new ModSchema(this, _commonMod);
        common.Reference("bulletViewId", "视图", nameof(BulletViewFactory));
        common.Exact("speedX_SN", "x轴速度", "0");
        RegFields<BulletBaseCA>();
        RegFields<BulletGrenadeCA>();
        RegFields();
        var ray = new ModSchema(this, "镭射");
        ray.List<BulletLaserFVO>("hitFrameList", "击打帧数列表", summary: row => row["hitFrame"] is { InnerText: not "" } ? "已配置" : "");
        ray.Whole("hitFrame", "击打帧数", "1");
        ray.End();
    }

    public static string EffectNameOf(XmlElement row) => RecordText.NameOf(row, "effectId", nameof(EffectFactory));
}

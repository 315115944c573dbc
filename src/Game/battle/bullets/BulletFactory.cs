using System.Xml;

/// <summary>The records of bullets.</summary>
public class BulletFactory : FactoryBase
{
    /// <summary>All kinds except the hovering one.</summary>
    internal const string Flying = "追踪,追踪旋转,冲击波,地面直线弹,抛物线,镭射,拖尾特效专用,直线飞行,UI动画";

    internal override bool IsForBattle => true;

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
        RegMod("地面直线弹", typeof(BulletToGround), typeof(BulletToGroundCA));
        RegMod("抛物线", typeof(BulletGrenade), typeof(BulletGrenadeCA));
        RegMod("镭射", typeof(BulletLaser), typeof(BulletLaserCA));
        RegMod("拖尾特效专用", typeof(BulletEffectTrail), typeof(BulletEffectTrailCA));
        RegMod("直线飞行", typeof(BulletStraight), typeof(BulletStraightCA));
        RegMod("UI动画", typeof(BulletUI), typeof(BulletUICA));
        RegMod("悬浮", typeof(BulletSuspend), typeof(BulletSuspendCA));
    }

    public static string EffectNameOf(XmlElement row) => RecordText.NameOf(row, "effectId", nameof(EffectFactory));

    public static string HitFrameOf(XmlElement row) => row["hitFrame"] is { InnerText: not "" } ? "已配置" : "";
}

/// <summary>The records of bullets' views.</summary>
public class BulletViewFactory : FactoryBase
{
    internal const string Plain = "Skel,SkelUI,隐形,镭射,预制体";
    internal const string Seen = "Skel,SkelUI,镭射,预制体,镭射3D";
    internal const string Sorted = "Skel,镭射,预制体,镭射3D";

    internal override bool IsForBattle => true;

    public override void Init()
    {
        base.Init();
        nameCN = "子弹视图";
        _memoryPoolCapacityEach = 20;
        _memoryPoolCapacityTotal = 100;
    }

    public override void RegMods()
    {
        RegMod("Skel", typeof(BulletViewSkel), typeof(BulletViewSkelCA));
        RegMod("SkelUI", typeof(BulletViewSkelUI), typeof(BulletViewSkelCA));
        RegMod("隐形", typeof(BulletViewInvisible), typeof(BulletViewCA));
        RegMod("镭射", typeof(BulletLaserViewSkel), typeof(BulletLaserViewSkelCA));
        RegMod("悬浮", typeof(BulletSuspendView), typeof(BulletSuspendViewCA));
        RegMod("预制体", typeof(BulletViewTemplate), typeof(BulletViewTemplateCA));
        RegMod("镭射3D", typeof(BulletLaserViewTemplate), typeof(BulletViewTemplateCA));
    }

    public override void RegProperties()
    {
        base.RegProperties();
        EffectFactory.OfferAnimations(this);
    }
}

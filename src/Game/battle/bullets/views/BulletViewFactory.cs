/// <summary>The records of how bullets look.</summary>
public class BulletViewFactory : FactoryBase
{
    private const string Figures = "Skel,SkelUI,镭射";
    private const string _commonMod = "Skel,SkelUI,隐形,镭射,预制体";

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
        var common = new ModSchema(this, _commonMod);
        common.Flag("isNotRotateCoordinate", "不做世界40°旋转，用于卡牌子弹", "false");
        common.Flag("isRotate", "根据角度旋转|False就永远是直线,并且不会翻转", "false");
        new ModSchema(this, "").Number("scale", "缩放", "1");
        new ModSchema(this, Figures + ",预制体,镭射3D").Flag("isFlip", "转向需要翻转|超过90度之后整个视图翻转，用于会有明显方向性、不对称的子弹特效，比如和地面有摩擦的冲击波", "false");
        new ModSchema(this, "Skel,镭射,悬浮").Choice<Enum_Effect.Enum_EffectOrder>("sortOrder", "分层");
        var figures = new ModSchema(this, Figures + ",悬浮");
        figures.Path("resUrl", "素材地址");
        new ModSchema(this, "悬浮").Flag("isPrefab", "素材是预制体", "false");
        RegProperty(Figures + ",悬浮", "aniName", Enum_System.PropertyType.Enum, "动画名称", new[] { "" }).enumOption = EffectFactory.EnumCallBack;
        figures.Flag("isLoop", "是否循环", "True");
        var templates = new ModSchema(this, "预制体,镭射3D");
        templates.Path("resUrl", "素材路径");
        templates.Choice<Enum_Effect.Enum_EffectOrder>("sortOrder", "分层");
    }
}

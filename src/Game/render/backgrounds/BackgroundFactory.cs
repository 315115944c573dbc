/// <summary>The records of battle backgrounds.</summary>
public class BackgroundFactory : FactoryBase
{
    private const string Flat = "基础场景";
    private const string Deep = "3D场景";

    public override void Init()
    {
        base.Init();
        nameCN = "场景";
    }

    public override void RegMods()
    {
        RegMod(Flat, typeof(Background), typeof(BackgroundCA));
        RegMod(Deep, typeof(Background3D), typeof(Background3DCA));
    }

    public override void RegProperties()
    {
        base.RegProperties();
        new ModSchema(this, Flat).Path("resStr", "素材地址");
        new ModSchema(this, Deep).Path("resStr", "场景名称");
        var both = new ModSchema(this, "");
        both.Line("震动效果");
        both.List<BGShakeFVO>("shakeList", "震动效果", "shakeEffectId#firstDelay#intervalStart#intervalRandom");
        both.Reference("shakeEffectId", "震动特效", "EffectFactory", "基础震动");
        both.Whole("firstDelay", "首次播放延迟", "0");
        both.Whole("intervalStart", "播放间隔", "1");
        both.Whole("intervalRandom", "间隔随机范围", "0");
        both.End();
        both.Line("循环场景和场景移动");
        both.Flag("isLoop", "场景循环", "False");
        both.Word("loopSceneObjectName", "循环对象名称");
        both.Number("loopSceneObjectWidth", "循环对象宽度|米", "0");
        both.Number("moveSpeed", "每帧移动速度", "0");
        both.Line("屏幕后处理参数,不要修改");
        both.List<BackgroundBlendFVO>("blendList", "颜色混合", "type");
        both.Choice<Enum_Blend.Enum_BlendType>("type", "混合类型");
        both.Word("hexadecimalRGB", "RGB16进制存储", "#FFFFFF");
        both.Number("alpha", "透明度", "1");
        both.Flag("isUpdown", "正反颠倒", "False");
        both.Number("range", "范围", "1");
        both.Flag("gradient", "渐变", "False");
        both.End();
        both.Line("场景天气相关");
        both.List<LevelWeatherFVO>("forbidWeatherList", "禁用天气列表|该场景下不会出现表中天气", "weatherId");
        new ModSchema(this, "", isExported: false).Reference("weatherId", "天气", "WeatherFactory");
        both.End();
    }
}

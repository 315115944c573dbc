/// <summary>The records of how stretches of the road look.</summary>
public class TrainRoadMsgFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "车道信息工厂";
    }

    public override void RegMods()
    {
        base.RegMods();
        RegMod("TrainRoadMsgCA", null, typeof(TrainRoadMsgCA));
    }

    public override void RegProperties()
    {
        base.RegProperties();
        var schema = new ModSchema(this, "");
        schema.Word("name", "路段名称");
        schema.Word("skyBoxPath", "天空盒地址");
        schema.Word("cubeMapPath", "反射球地址");
        schema.Word("processPath", "后处理");
        schema.Flag("fogEnable", "雾气开关");
        schema.Word("fogColor", "雾气颜色");
        schema.Choice<FogCurve>("fogMode", "雾气模式");
        schema.Number("fogDensity", "雾气密度", "0");
        schema.Word("sceneObjectPath", "场景物件地址");
        schema.Word("skyColorStr", "SkyColorRGB(逗号隔开)");
        schema.Word("equatorColorStr", "EquatorColorRGB(逗号隔开)");
        schema.Word("groundColorStr", "GroundColorRGB(逗号隔开)");
        schema.Number("viewDistance", "视野范围", "3000");
        schema.Number("intensityMultiplie", "反射球强度倍数", "0.75");
        schema.List<RoadEffectFVO>("effectList", "特效属性", "parentName");
        schema.Word("parentName", "层级名");
        schema.Word("colorStr", "RGB(0~255)逗号隔开");
        schema.Word("alphaStr", "透明度(0~255)");
        schema.End();
        schema.List<RoadInactiveFVO>("inactiveList", "特效关闭列表", "effectUrl");
        schema.Word("effectUrl", "特效路径");
        schema.End();
        RegSky(schema, new(this, "", isExported: false));
    }

    private static void RegSky(ModSchema schema, ModSchema inside)
    {
        schema.Flag("enableRainbow", "开启彩虹", "False");
        schema.Number("rainbowDistance", "彩虹显示距离", "0");
        schema.Whole("rainbowAngle", "彩虹显示角度", "0");
        schema.Word("waterColorFarStr", "水面FarColor", "0,0,0");
        inside.Exact("weatherRateSN", "随机天气几率", "0");
        inside.List<LevelWeatherFVO>("weatherList", "随机天气列表", "weatherId");
        inside.Reference("weatherId", "天气id", "WeatherFactory");
        inside.End();
    }
}

/// <summary>How a stretch of the road looks.</summary>
public class TrainRoadMsgCA : CABase
{
    [Property("路段名称")] public string name = "";
    [Property("天空盒地址")] public string skyBoxPath = "";
    [Property("反射球地址")] public string cubeMapPath = "";
    [Property("后处理")] public string processPath = "";
    [Property("雾气开关")] public bool fogEnable;
    [Property("雾气颜色")] public string fogColor = "";
    [Choice<FogCurve>("雾气模式")] public string fogMode = nameof(FogCurve.Linear);
    [Property("雾气密度")] public double fogDensity;

    /// <summary>The template of the scenery along it.</summary>
    [Property("场景物件地址")] public string sceneObjectPath = "";

    [Property("SkyColorRGB(逗号隔开)")] public string skyColorStr = "";
    [Property("EquatorColorRGB(逗号隔开)")] public string equatorColorStr = "";
    [Property("GroundColorRGB(逗号隔开)")] public string groundColorStr = "";
    [Obsolete, Property("视野范围")] public double viewDistance = 3000;
    [Property("反射球强度倍数")] public double intensityMultiplie = 0.75;
    [Property("特效属性", Columns = "parentName")] public List<RoadEffectFVO> effectList = [];
    [Property("特效关闭列表", Columns = "effectUrl")] public List<RoadInactiveFVO> inactiveList = [];
    [Property("开启彩虹")] public bool enableRainbow;
    [Property("彩虹显示距离")] public double rainbowDistance;
    [Property("彩虹显示角度")] public int rainbowAngle;
    [Property("水面FarColor")] public string waterColorFarStr = "0,0,0";
    [Unexported, Property("随机天气几率")] public long weatherRateSN;
    [Unexported, References<WeatherFactory>("随机天气列表", "天气id", Columns = "weatherId")] public List<LevelWeatherFVO> weatherList = [];
    [Counted] public int SkyColor_R, SkyColor_G, SkyColor_B;
    [Counted] public int EquatorColor_R, EquatorColor_G, EquatorColor_B;
    [Counted] public int GroundColor_R, GroundColor_G, GroundColor_B;
    [Counted] public float waterColorFar_R, waterColorFar_G, waterColorFar_B;

    public override void Init()
    {
        foreach (var effect in effectList)
            effect.ReadColor();
        Read(skyColorStr, ref SkyColor_R, ref SkyColor_G, ref SkyColor_B);
        Read(equatorColorStr, ref EquatorColor_R, ref EquatorColor_G, ref EquatorColor_B);
        Read(groundColorStr, ref GroundColor_R, ref GroundColor_G, ref GroundColor_B);
        var (red, green, blue) = (0, 0, 0);
        Read(waterColorFarStr, ref red, ref green, ref blue);
        (waterColorFar_R, waterColorFar_G, waterColorFar_B) = (red / 255f, green / 255f, blue / 255f);
        base.Init();
    }

    /// <summary>Sets the skybox of this stretch and returns its path, which the holder has to release; an empty path if nothing has changed.</summary>
    internal string ShowSky(IResGCKey holder)
    {
        if (skyBoxPath == "" || Partner.Manager<ResManager>().GetRes<Material>(skyBoxPath, holder) is not { } sky)
            return "";
        RenderSettings.Sky = sky;
        return skyBoxPath;
    }

    /// <summary>Sets the fog of this stretch. A colour or mode that can't be parsed stays as it was.</summary>
    internal void ShowFog() => RenderSettingsUtil.SetFog(new()
    {
        IsChangeFog = true,
        FogEnable = fogEnable,
        FogColor = Color.TryParse(fogColor, out var color) ? color : RenderSettings.FogColor,
        FogMode = Enum.TryParse<FogCurve>(fogMode, out var curve) ? curve : RenderSettings.FogCurve,
        Density = (float)fogDensity,
    });

    /// <summary>Splits a colour text; its commas may be full-width.</summary>
    internal static string[] Parts(string text) => text.Replace('，', ',').Split(',');

    // A part that is no number leaves its value unchanged.
    private static void Read(string text, ref int red, ref int green, ref int blue)
    {
        var parts = Parts(text);
        if (int.TryParse(parts[0], out var value))
            red = value;
        if (parts.Length > 1 && int.TryParse(parts[1], out value))
            green = value;
        if (parts.Length > 2 && int.TryParse(parts[2], out value))
            blue = value;
    }
}

/// <summary>The colour that a group of effects has on a stretch of the road.</summary>
public class RoadEffectFVO
{
    /// <summary>Its path below the map's "MapEffect".</summary>
    [Property("层级名")] public string parentName = "";

    [Property("RGB(0~255)逗号隔开")] public string colorStr = "";
    [Property("透明度(0~255)")] public string alphaStr = "";
    [Counted] public float R, G, B, A;

    internal Color Color => new(R, G, B, A);

    internal void ReadColor()
    {
        var parts = TrainRoadMsgCA.Parts(colorStr);
        Read(parts[0], ref R);
        Read(parts.Length > 1 ? parts[1] : "", ref G);
        Read(parts.Length > 2 ? parts[2] : "", ref B);
        Read(alphaStr, ref A);
    }

    private static void Read(string text, ref float part)
    {
        if (float.TryParse(text, out var value))
            part = value / 255;
    }
}

/// <summary>An effect that a stretch of the road doesn't have.</summary>
public class RoadInactiveFVO
{
    /// <summary>Its path below the map's "MapEffect".</summary>
    [Property("特效路径")] public string effectUrl = "";
}

/// <summary>How a stretch of the road looks.</summary>
public class TrainRoadMsgCA : CABase
{
    public string name = "";
    public string skyBoxPath = "";
    public string cubeMapPath = "";
    public string processPath = "";
    public bool fogEnable;
    public string fogColor = "";
    public string fogMode = "";
    public double fogDensity;

    /// <summary>The template of what stands along it.</summary>
    public string sceneObjectPath = "";

    public string skyColorStr = "";
    public int SkyColor_R, SkyColor_G, SkyColor_B;
    public string equatorColorStr = "";
    public int EquatorColor_R, EquatorColor_G, EquatorColor_B;
    public string groundColorStr = "";
    public int GroundColor_R, GroundColor_G, GroundColor_B;
    public double viewDistance;
    public double intensityMultiplie;
    public List<RoadEffectFVO> effectList = [];
    public List<RoadInactiveFVO> inactiveList = [];
    public bool enableRainbow;
    public double rainbowDistance;
    public int rainbowAngle;
    public string waterColorFarStr = "";
    public float waterColorFar_R, waterColorFar_G, waterColorFar_B;
    public long weatherRateSN;
    public List<LevelWeatherFVO> weatherList = [];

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

    /// <summary>The parts of a colour text; commas may be Chinese ones.</summary>
    internal static string[] Parts(string text) => text.Replace('，', ',').Split(',');

    // A part that is no number leaves what was there.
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
    public string parentName = "";

    public string colorStr = "";
    public string alphaStr = "";
    public float R, G, B, A;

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
    public string effectUrl = "";
}

/// <summary>The graphics options and the defaults of each device.</summary>
public class SetConfig(SetConfigCA ca) : ConfigBase<SetConfigCA>(ca);

/// <summary>The graphics options and the defaults of each device.</summary>
public class SetConfigCA : ConfigCA
{
    [Property("分辨率配置", Columns = "optionName#height")] public List<SetResolutionFVO> resolutionList = [];
    [Property("行车视距", Columns = "optionName#horizon")] public List<SetDriveHorizonFVO> driveHorizonList = [];
    [Property("贴图质量", Columns = "optionName#num")] public List<SetTextureQualityFVO> textureQualityList = [];

    [Property("安卓配置", Columns = "memory#defaultQuality#defaultDriveHorizon#defaultTextureQuality#defaultShadow#defaultBloom")]
    public List<SetEveryDefault> everyAndroidDefaultSetList = [];

    [Property("苹果配置", Columns = "memory#defaultQuality#defaultDriveHorizon#defaultTextureQuality#defaultShadow#defaultBloom")]
    public List<SetEveryDefault> everyIosDefaultSetList = [];
}

/// <summary>One option of how far one sees while driving.</summary>
public class SetDriveHorizonFVO
{
    [Property("选项名")] public string optionName = "";
    [Property("视距数值")] public int horizon = 1;
}

/// <summary>One resolution option.</summary>
public class SetResolutionFVO
{
    [Property("选项名")] public string optionName = "";
    [Property("分辨率高")] public int height = 1;
}

/// <summary>One texture option.</summary>
public class SetTextureQualityFVO
{
    [Property("选项名")] public string optionName = "";
    [Property("数值")] public int num = 1;
}

/// <summary>The graphics options and the defaults of each device.</summary>
public class SetConfig(SetConfigCA ca) : ConfigBase<SetConfigCA>(ca);

/// <summary>The graphics options and the defaults of each device.</summary>
public class SetConfigCA : ConfigCA
{
    public List<SetResolutionFVO> resolutionList = [];
    public List<SetDriveHorizonFVO> driveHorizonList = [];
    public List<SetTextureQualityFVO> textureQualityList = [];
    public List<SetEveryDefault> everyAndroidDefaultSetList = [];
    public List<SetEveryDefault> everyIosDefaultSetList = [];
}

/// <summary>One option of how far one sees while driving.</summary>
public class SetDriveHorizonFVO
{
    public string optionName = "";
    public int horizon;
}

/// <summary>One resolution option.</summary>
public class SetResolutionFVO
{
    public string optionName = "";
    public int height;
}

/// <summary>One texture option.</summary>
public class SetTextureQualityFVO
{
    public string optionName = "";
    public int num;
}

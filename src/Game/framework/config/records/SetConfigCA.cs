/// <summary>The graphics options and the defaults of each device.</summary>
public class SetConfigCA : ConfigCA
{
    public List<SetResolutionFVO> resolutionList = [];
    public List<SetDriveHorizonFVO> driveHorizonList = [];
    public List<SetTextureQualityFVO> textureQualityList = [];
    public List<SetEveryDefault> everyAndroidDefaultSetList = [];
    public List<SetEveryDefault> everyIosDefaultSetList = [];
}

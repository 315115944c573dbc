/// <summary>The defaults of devices with up to so much memory.</summary>
public class SetEveryDefault
{
    public int memory;
    public int defaultQuality;
    public int defaultDriveHorizon;
    public int defaultTextureQuality;
    public int defaultShadow;
    public int defaultBloom;
    public bool isGrey;
    public int greyQualityMin;
    public int greyDriveHorizonMin;
    public int greyTextureQualityMin;
}

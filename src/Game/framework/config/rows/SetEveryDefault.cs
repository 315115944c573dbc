/// <summary>The defaults for devices with up to the given amount of memory.</summary>
public class SetEveryDefault
{
    [Property("内存大小", Range = "0~16")] public int memory;
    [Property("分辨率(0-4)", Range = "0~4")] public int defaultQuality = 4;
    [Property("行车视距(0-4)", Range = "0~4")] public int defaultDriveHorizon = 4;
    [Property("贴图质量(0-3)", Range = "0~3")] public int defaultTextureQuality = 3;
    [Property("阴影(0-1)", Range = "0~1")] public int defaultShadow;
    [Property("辉光(0-1)", Range = "0~1")] public int defaultBloom;
    [Obsolete, Property("按钮变灰色")] public bool isGrey;
    [Property("分辨率最大值(0-4)", Range = "0~4")] public int greyQualityMin = 4;
    [Property("行车视距最大值(0-4)", Range = "0~4")] public int greyDriveHorizonMin = 4;
    [Property("贴图质量最大值(0-3)", Range = "0~3")] public int greyTextureQualityMin = 3;
}

/// <summary>How a box beside the road looks.</summary>
public class TrainBoxModelCA : CABase
{
    [Obsolete, Property("路径")] public string path = "";
    [Obsolete, Property("边框中心x值")] public double boundsCenterX = 1;
    [Obsolete, Property("边框中心y值")] public double boundsCenterY = 1;
    [Obsolete, Property("边框中心z值")] public double boundsCenterZ = 1;
    [Obsolete, Property("边框尺寸x值")] public double boundsSizeX = 1;
    [Obsolete, Property("边框尺寸y值")] public double boundsSizeY = 1;
    [Obsolete, Property("边框尺寸z值")] public double boundsSizeZ = 1;
}

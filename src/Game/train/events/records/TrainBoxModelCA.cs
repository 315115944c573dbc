/// <summary>How a box beside the road looks.</summary>
public class TrainBoxModelCA : CABase
{
    public string path = "";
    public double boundsSizeX, boundsSizeY, boundsSizeZ;
    public double boundsCenterX, boundsCenterY, boundsCenterZ;
}

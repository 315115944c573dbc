/// <summary>Where in a piece of furniture a creature lives.</summary>
public class HomeCreaturePosVO
{
    [Property("坐标x")] public double x;
    [Property("坐标y")] public double y;
    [Property("坐标z")] public double z;
}

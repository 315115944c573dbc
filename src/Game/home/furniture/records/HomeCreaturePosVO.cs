/// <summary>Where in a piece of furniture a creature lives.</summary>
public class HomeCreaturePosVO
{
    public double x;
    public double y;
    public double z;
}

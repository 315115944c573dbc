/// <summary>Where in a piece of landscape a part stands.</summary>
public class HomeTrainSceneFVO
{
    public FactoryOrder fid = new();
    public double x;
    public double y;
    public double z;
    public double rot;
    public double size;
}

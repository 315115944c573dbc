/// <summary>A piece of landscape in one of the layers.</summary>
public class HomeTrainSceneGroupFVO
{
    public FactoryOrder id = new();
}

namespace tarn.home;

/// <summary>A kind of furniture that another may be put onto.</summary>
public class PileUpFurniture
{
    public FactoryOrder id = new();
}

namespace tarn.home;

/// <summary>What people look for in furniture.</summary>
public class FurnitureTagFVO
{
    public FactoryOrder id = new();
    public int weight;
}

namespace tarn.home;

/// <summary>Furniture that somebody avoids.</summary>
public class DislikeFurnitureFVO
{
    public FactoryOrder id = new();
    public int weight;
}

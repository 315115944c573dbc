namespace tarn.home;

/// <summary>What an animal brings for its food.</summary>
public class FavorabilityFVO
{
    public FactoryOrder id = new();
    public int num;
    public int weight;
}

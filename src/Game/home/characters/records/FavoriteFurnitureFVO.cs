namespace tarn.home;

/// <summary>Furniture that somebody likes.</summary>
public class FavoriteFurnitureFVO
{
    public FactoryOrder id = new();
    public int weight;
}

namespace tarn.home;

/// <summary>Whom somebody likes.</summary>
public class FavoriteCharacterFVO
{
    public FactoryOrder id = new();
    public int weight;
}

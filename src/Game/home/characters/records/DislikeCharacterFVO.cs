namespace tarn.home;

/// <summary>Whom somebody avoids.</summary>
public class DislikeCharacterFVO
{
    public FactoryOrder id = new();
    public int weight;
}

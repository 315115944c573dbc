namespace tarn.home;

/// <summary>What somebody is like.</summary>
public class CharacterTagFactoryFVO
{
    public FactoryOrder id = new();
}

/// <summary>The skin of a summoned helper that goes with the skin of whoever calls it.</summary>
public class SummonSkinFVO
{
    public FactoryOrder ownerSkinId = new();
    public FactoryOrder selfSkinId = new();
}

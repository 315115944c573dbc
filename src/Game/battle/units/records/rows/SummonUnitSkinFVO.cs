/// <summary>The skin of one of several helpers that goes with the skin of whoever calls it.</summary>
public class SummonUnitSkinFVO
{
    public FactoryOrder ownerSkinId = new();
    public FactoryOrder unitId = new();
    public FactoryOrder selfSkinId = new();
}

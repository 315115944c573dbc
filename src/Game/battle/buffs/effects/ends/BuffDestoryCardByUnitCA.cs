/// <summary>The record of one unit's cards.</summary>
public class BuffDestoryCardByUnitCA : DestroyCardsCA
{
    public FactoryOrder unitId = new();
}

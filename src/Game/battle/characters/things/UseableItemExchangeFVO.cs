/// <summary>What using a thing gives.</summary>
public class UseableItemExchangeFVO
{
    public FactoryOrder itemId = new();
    public int num;
    public int weight;
}

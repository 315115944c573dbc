/// <summary>Something that must be owned.</summary>
public class ItemConditionFVO
{
    public FactoryOrder condition = new();
    public int num;
}

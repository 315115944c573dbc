/// <summary>A tag of a card.</summary>
public class CardTagFVO
{
    public FactoryOrder tagId = new();
    public bool isReverse;
}

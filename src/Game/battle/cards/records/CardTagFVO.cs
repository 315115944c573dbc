/// <summary>A tag of a card.</summary>
public class CardTagFVO
{
    [ByFactory] public FactoryOrder tagId = new();
    [ByScripts] public bool isReverse;
}

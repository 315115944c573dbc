/// <summary>A card that a lesson lifts to the top of the deck.</summary>
public class OrderChangeDeckCardFVO
{
    public FactoryOrder card = new();
}

/// <summary>An action that a card may choose, and how likely.</summary>
public class CardRandomActionFVO
{
    public FactoryOrder actionId = new();
    public long weight_SN;
}

/// <summary>The record of the card on top.</summary>
public class CardBuffTopByIdCA : BuffBaseCA
{
    public FactoryOrder cardId = new();
    public FactoryOrder appearEffect = new();
}

/// <summary>A card in a list of others.</summary>
public class CardControlFVO
{
    public FactoryOrder cardId = new();
}

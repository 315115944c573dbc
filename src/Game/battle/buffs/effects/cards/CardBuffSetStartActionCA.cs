/// <summary>The record of a buff that comes with a card's action.</summary>
public class CardBuffSetStartActionCA : BuffSustainCA
{
    public FactoryOrder buffId = new();
}

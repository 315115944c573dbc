/// <summary>A card that a lesson gives to the player.</summary>
public class OrderDrawCardFVO
{
    public FactoryOrder skill = new();
}

/// <summary>A card in the hand as the player sees it.</summary>
public class CardWithCost : Component;

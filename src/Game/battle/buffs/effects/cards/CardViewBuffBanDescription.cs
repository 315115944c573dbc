/// <summary>A card doesn't explain itself.</summary>
public class CardViewBuffBanDescription(CardViewBuffBanDescriptionCA ca) : BuffSustain(ca, "CardViewBanDescription");

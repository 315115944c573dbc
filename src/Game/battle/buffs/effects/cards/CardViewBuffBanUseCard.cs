/// <summary>The player can't use a card, or all cards of a unit.</summary>
public class CardViewBuffBanUseCard(CardViewBuffBanUseCardCA ca) : BuffSustain(ca, "CardViewBanUse");

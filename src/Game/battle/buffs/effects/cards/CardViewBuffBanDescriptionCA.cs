/// <summary>The record of a card without words.</summary>
public class CardViewBuffBanDescriptionCA : BuffSustainCA;

/// <summary>The record of a card that can't be used.</summary>
public class CardViewBuffBanUseCardCA : BuffSustainCA;

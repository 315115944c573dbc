/// <summary>The record of cards that become themselves again.</summary>
public class BuffChangeCardToOriginalCA : CardExchangeCA;

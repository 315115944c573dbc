/// <summary>The record of tags of cards that leave the deck.</summary>
public class BuffDiscardDeckCardByTagCA : BuffDiscardCardByTagCA;

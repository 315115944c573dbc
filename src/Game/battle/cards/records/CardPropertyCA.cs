/// <summary>The record of all cards in battle; it says nothing.</summary>
public class CardPropertyCA : CABase;

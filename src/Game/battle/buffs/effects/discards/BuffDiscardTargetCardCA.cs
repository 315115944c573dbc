/// <summary>The record of a card that goes.</summary>
public class BuffDiscardTargetCardCA : BuffBaseCA;

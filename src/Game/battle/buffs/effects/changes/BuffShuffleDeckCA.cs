/// <summary>The record of a shuffle.</summary>
public class BuffShuffleDeckCA : BuffBaseCA;

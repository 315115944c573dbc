/// <summary>The record of a link in a chain.</summary>
public class BuffAddChainCA : BuffBaseCA;

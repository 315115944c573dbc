/// <summary>The record of a button that is ready.</summary>
public class BuffResteCDCA : BuffBaseCA;

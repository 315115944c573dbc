/// <summary>The record of changed places.</summary>
public class BuffChangeOfPositionCA : BuffBaseCA;

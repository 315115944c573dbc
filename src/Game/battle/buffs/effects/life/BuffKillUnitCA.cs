/// <summary>The record of an end.</summary>
public class BuffKillUnitCA : BuffBaseCA;

/// <summary>The record of an end to all buffs.</summary>
public class BuffDispelAllBuffCA : BuffBaseCA;

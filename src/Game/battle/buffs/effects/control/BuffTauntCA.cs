/// <summary>The record of a taunt.</summary>
public class BuffTauntCA : BuffSustainCA;

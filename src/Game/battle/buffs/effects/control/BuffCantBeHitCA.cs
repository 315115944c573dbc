/// <summary>The record of being out of reach.</summary>
public class BuffCantBeHitCA : BuffSustainCA;

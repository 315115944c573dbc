/// <summary>The record of a ban on walking.</summary>
public class BuffCantMoveCA : BuffSustainCA;

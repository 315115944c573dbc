/// <summary>The record of a ban on turning.</summary>
public class BuffCantTurnCA : BuffSustainCA;

/// <summary>The record of a mark.</summary>
public class BuffMarkTargetCA : BuffSustainCA;

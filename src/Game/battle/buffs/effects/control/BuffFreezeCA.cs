/// <summary>The record of frost.</summary>
public class BuffFreezeCA : BuffSustainCA;

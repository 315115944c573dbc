/// <summary>The record of evasion.</summary>
public class BuffEvasionCA : BuffSustainCA;

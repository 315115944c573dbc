/// <summary>The record of being left alone by allies.</summary>
public class BuffImmuneAllyCA : BuffSustainCA;

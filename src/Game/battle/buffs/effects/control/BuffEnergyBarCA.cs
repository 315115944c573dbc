/// <summary>The record of a bar that breaks.</summary>
public class BuffEnergyBarCA : BuffSustainWithValueCA;

/// <summary>Takes the damage that shields have left, until it breaks.</summary>
public class BuffEnergyBar(BuffEnergyBarCA ca) : BuffSustainWithValue(ca, "StaggerBar");

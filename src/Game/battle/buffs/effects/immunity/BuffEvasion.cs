/// <summary>No hit meets its holder.</summary>
public class BuffEvasion(BuffEvasionCA ca) : BuffSustain(ca, "Evasion");

/// <summary>Its holder attacks whoever has given it.</summary>
public class BuffTaunt(BuffTauntCA ca) : BuffSustain(ca, "Taunt");

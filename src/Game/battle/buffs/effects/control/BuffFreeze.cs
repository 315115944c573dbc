/// <summary>Its holder stands as if frozen.</summary>
public class BuffFreeze(BuffFreezeCA ca) : BuffSustain(ca, "Freeze");

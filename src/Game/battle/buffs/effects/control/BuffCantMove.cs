/// <summary>Its holder can't walk.</summary>
public class BuffCantMove(BuffCantMoveCA ca) : BuffSustain(ca, "BanMove");

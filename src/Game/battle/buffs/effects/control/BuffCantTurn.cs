/// <summary>Its holder doesn't turn round.</summary>
public class BuffCantTurn(BuffCantTurnCA ca) : BuffSustain(ca, "BanTurn");

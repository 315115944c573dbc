/// <summary>Attacks on anybody choose its holder first.</summary>
public class BuffMarkTarget(BuffMarkTargetCA ca) : BuffSustain(ca, "MarkTarget");

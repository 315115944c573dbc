/// <summary>Nothing softens blows on its holder.</summary>
public class BuffIgnorePhysicalReduce(BuffIgnorePhysicalReduceCA ca) : BuffSustain(ca, "IgnorePhysicalReduce");

/// <summary>Nothing softens magic on its holder.</summary>
public class BuffIgnoreMagicReduce(BuffIgnoreMagicReduceCA ca) : BuffSustain(ca, "IgnoreMagicReduce");

/// <summary>One of the creatures.</summary>
public class BuffCallSummonByRandomFVO
{
    public FactoryOrder summonId = new();
}

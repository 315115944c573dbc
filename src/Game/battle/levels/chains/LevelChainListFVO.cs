/// <summary>One battle of a chain, and the gifts that are offered after it.</summary>
public class LevelChainListFVO
{
    public FactoryOrder levelId = new();
    public FactoryOrder buffListId = new();
}

/// <summary>One chain of hard battles of a chapter.</summary>
public class LevelChainFVO
{
    public FactoryOrder levelChainId = new();
}

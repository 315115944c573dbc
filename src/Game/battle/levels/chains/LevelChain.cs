/// <summary>Hard battles that follow one another. Screens read its record alone.</summary>
public class LevelChain(LevelChainCA ca) : Product(ca)
{
    public new LevelChainCA ca = ca;
}

/// <summary>A series of hard battles of a chapter.</summary>
public class LevelChainFVO
{
    [Obsolete, Reference<LevelChainFactory>("关卡1")] public FactoryOrder levelChainId = new();
}

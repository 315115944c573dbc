/// <summary>The records of battles that follow one another.</summary>
public class LevelChainFactory : FactoryBase;

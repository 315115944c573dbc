/// <summary>The records of: level chain.</summary>
public class LevelChainFactory : FactoryBase;

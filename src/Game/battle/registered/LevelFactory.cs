/// <summary>The records of: level.</summary>
public class LevelFactory : FactoryBase;

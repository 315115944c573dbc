/// <summary>The records of battles: their waves, places and rules.</summary>
public class LevelFactory : FactoryBase;

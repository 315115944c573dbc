/// <summary>The records of characters of the arena.</summary>
public class AdvCharacterFactory : FactoryBase;

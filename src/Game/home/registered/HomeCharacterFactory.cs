/// <summary>The records of: home character.</summary>
public class HomeCharacterFactory : FactoryBase;

/// <summary>The records of who lives in the coaches.</summary>
public class HomeCharacterFactory : FactoryBase;

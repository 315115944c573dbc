/// <summary>The records of animals in the coaches.</summary>
public class HomeCreatureFactory : FactoryBase;

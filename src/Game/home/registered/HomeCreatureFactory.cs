/// <summary>The records of: home creature.</summary>
public class HomeCreatureFactory : FactoryBase;

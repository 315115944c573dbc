/// <summary>The records of: growth.</summary>
public class GrowthFactory : FactoryBase;

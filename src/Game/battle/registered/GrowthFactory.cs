/// <summary>The records of how units grow with their level.</summary>
public class GrowthFactory : FactoryBase;

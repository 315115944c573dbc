/// <summary>The records of the makers of equipment.</summary>
public class ManufacturerFactory : FactoryBase;

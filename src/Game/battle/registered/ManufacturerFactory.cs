/// <summary>The records of: manufacturer.</summary>
public class ManufacturerFactory : FactoryBase;

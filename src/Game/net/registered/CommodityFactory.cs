/// <summary>The records of goods on sale.</summary>
public class CommodityFactory : FactoryBase;

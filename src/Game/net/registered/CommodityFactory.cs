/// <summary>The records of: commodity.</summary>
public class CommodityFactory : FactoryBase;

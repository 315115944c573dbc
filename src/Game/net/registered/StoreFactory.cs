/// <summary>The records of: store.</summary>
public class StoreFactory : FactoryBase;

/// <summary>The records of shops.</summary>
public class StoreFactory : FactoryBase;

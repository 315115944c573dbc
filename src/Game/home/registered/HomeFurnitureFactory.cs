/// <summary>The records of: home furniture.</summary>
public class HomeFurnitureFactory : FactoryBase;

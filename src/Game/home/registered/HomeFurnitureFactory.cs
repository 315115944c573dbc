/// <summary>The records of furniture.</summary>
public class HomeFurnitureFactory : FactoryBase;

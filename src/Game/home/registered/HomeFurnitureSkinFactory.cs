/// <summary>The records of: home furniture skin.</summary>
public class HomeFurnitureSkinFactory : FactoryBase;

/// <summary>The records of how furniture looks.</summary>
public class HomeFurnitureSkinFactory : FactoryBase;

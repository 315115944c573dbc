/// <summary>The records of coaches.</summary>
public class HomeCoachFactory : FactoryBase;

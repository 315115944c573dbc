/// <summary>The records of: home coach.</summary>
public class HomeCoachFactory : FactoryBase;

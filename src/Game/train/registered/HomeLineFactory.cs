/// <summary>The records of: home line.</summary>
public class HomeLineFactory : FactoryBase;

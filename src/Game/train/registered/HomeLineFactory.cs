/// <summary>The records of the lines between stations.</summary>
public class HomeLineFactory : FactoryBase;

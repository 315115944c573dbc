/// <summary>The records of: breakthrough.</summary>
public class BreakthroughFactory : FactoryBase;

/// <summary>The records of breakthroughs.</summary>
public class BreakthroughFactory : FactoryBase;

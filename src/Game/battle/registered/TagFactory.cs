/// <summary>The records of: tag.</summary>
public class TagFactory : FactoryBase;

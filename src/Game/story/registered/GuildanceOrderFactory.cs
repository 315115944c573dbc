/// <summary>The records of what a first battle's lessons do.</summary>
public class GuildanceOrderFactory : FactoryBase;

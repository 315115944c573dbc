/// <summary>The records of what a first battle's lessons wait for.</summary>
public class GuildanceConditionFactory : FactoryBase;

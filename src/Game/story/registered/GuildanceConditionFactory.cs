/// <summary>The records of: guildance condition.</summary>
public class GuildanceConditionFactory : FactoryBase;

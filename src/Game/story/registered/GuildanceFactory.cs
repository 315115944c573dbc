/// <summary>The records of: guildance.</summary>
public class GuildanceFactory : FactoryBase;

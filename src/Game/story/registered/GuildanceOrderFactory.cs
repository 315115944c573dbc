/// <summary>The records of: guildance order.</summary>
public class GuildanceOrderFactory : FactoryBase;

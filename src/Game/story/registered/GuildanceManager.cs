/// <summary>Registered for: guildance.</summary>
public class GuildanceManager : ManagerBase;

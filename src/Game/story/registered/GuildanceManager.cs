/// <summary>Leads the player through a first battle.</summary>
public class GuildanceManager : ManagerBase;

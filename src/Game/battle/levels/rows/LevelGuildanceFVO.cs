/// <summary>One script that guides the player through a battle.</summary>
public class LevelGuildanceFVO
{
    [Reference<GuildanceFactory>("引导")] public FactoryOrder guildanceID = new();
}

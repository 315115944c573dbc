/// <summary>One script that guides the player through a battle.</summary>
public class LevelGuildanceFVO
{
    public FactoryOrder guildanceID = new();
}

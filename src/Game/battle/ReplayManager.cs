/// <summary>Keeps the record from which a battle can run again.</summary>
public class ReplayManager : ManagerBase
{
    public Replay replay = new();

    /// <summary>The battle plays a stored record: the player only watches.</summary>
    public bool isReplay;

    /// <summary>The player's side.</summary>
    public int playerTeamNO = 1;
}

/// <summary>Keeps the record from which a battle can run again.</summary>
public class ReplayManager : ManagerBase
{
    public Replay replay = new();
}

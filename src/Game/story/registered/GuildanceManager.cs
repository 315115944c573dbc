/// <summary>Leads the player through a first battle.</summary>
public class GuildanceManager : ManagerBase
{
    /// <summary>Runs scripts and tells when they have ended; so far there are none.</summary>
    public void CreateStageStartGuildance(List<LevelGuildanceFVO>? list, Action? onComplete) => onComplete?.Invoke();
}

/// <summary>The record of a zone.</summary>
public class BuffAddEnvCA : BuffBaseCA
{
    public FactoryOrder envId = new();
    public int duration;
    /// <summary>
    /// Names a skill parameter whose value, if above 0, replaces duration.
    /// </summary>
    public string durationTag = "";
    public bool isAtBattleCenter;
    public long offsetXSN;
    public bool isToAlly;
    public bool isToEnemy;
    public bool isToTeam3;

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        // The zone is only produced when the buff starts, so its id is handed over here for
        // preloading.
        handler.AddId(envId);
    }
}

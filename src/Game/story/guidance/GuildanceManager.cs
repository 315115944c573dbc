/// <summary>
/// Runs the lessons of a battle. The level starts the first ones, and lessons can start others. One may pause the battle or disable all buttons,
/// and leave it to another one to end that; with the last lesson it ends in any case. What lessons have set on audio mixers ends only if they are cut off.
/// </summary>
public class GuildanceManager : ManagerBase
{
    private static GuildanceFactory? LessonRecords => Partner.FactoryOrNone<GuildanceFactory>();
    private static EventManager? Events => Partner.ManagerOrNone<EventManager>();

    private Action? _onComplete;
    private bool _isStarting;

    /// <summary>The values that lessons have changed, as they were before.</summary>
    private readonly Dictionary<(AudioMixer Mixer, string Param), float> _mixed = [];

    /// <summary>The running lessons.</summary>
    public readonly List<Guildance> lastGuildanceList = [];

    /// <summary>The records of the lessons that have ended in this scene.</summary>
    public readonly List<int> excutedGuildanceID = [];

    public override void InitParams()
    {
        base.InitParams();
        OEF.Instance.Add(this, Update);
        OEF.Instance.AddCantPauseLink(this, UpdateCantPause);
    }

    public override void Clear()
    {
        excutedGuildanceID.Clear();
        ClearGuildance();
        _onComplete = null;
        base.Clear();
    }

    /// <summary>Stops all running lessons and starts those of the level.</summary>
    /// <param name="onComplete">Runs when all lessons have ended.</param>
    public void CreateStageStartGuildance(List<LevelGuildanceFVO>? list, Action? onComplete)
    {
        ClearGuildance();
        _onComplete = onComplete;
        _isStarting = true;
        foreach (var row in list ?? [])
            CreateGuildance(row.guildanceID.id);
        _isStarting = false;
        CompleteIfDone();
    }

    public void CreateGuildance(int id)
    {
        if (id <= 0)
            return;
        var lesson = (Guildance)LessonRecords!.Produce(id)!;
        lesson.UpgradeState(null);
        // A lesson without orders has already ended.
        if (!lesson.isRecycled)
            lastGuildanceList.Add(lesson);
    }

    /// <summary>Stops all running lessons, and removes what they have left on the screen.</summary>
    public void ClearGuildance()
    {
        if (lastGuildanceList.Count == 0)
            return;
        RemoveAllGuildanceExceptSefe(null);
        Unmix();
        Release();
        // When the game closes, the screen is gone already.
        if (Partner.ManagerOrNone<BattleUIManager>()?.battleUI is { } screen && Alive(screen.main))
            screen.EndLessons();
    }

    public void RemoveAllGuildanceExceptSefe(Guildance? guildance)
    {
        for (var index = lastGuildanceList.Count - 1; index >= 0; index--)
            if (lastGuildanceList[index] is var other && other != guildance)
            {
                lastGuildanceList.RemoveAt(index);
                other.Recycle();
            }
    }

    public void RemoveGuildance(Guildance guildance)
    {
        lastGuildanceList.Remove(guildance);
        guildance.Recycle();
        CompleteIfDone();
    }

    /// <summary>The value of a mixer's parameter, which a lesson is going to change.</summary>
    internal float Mix(AudioMixer mixer, string param)
    {
        mixer.GetFloat(param, out var value);
        _mixed.TryAdd((mixer, param), value);
        return value;
    }

    public void AddExcutedGuildance(int id) => excutedGuildanceID.Add(id);

    // The level waits for this callback, so it must run exactly once.
    private void CompleteIfDone()
    {
        if (_isStarting || lastGuildanceList.Count > 0)
            return;
        Release();
        _mixed.Clear();
        var complete = _onComplete;
        _onComplete = null;
        complete?.Invoke();
    }

    private void Unmix()
    {
        foreach (var ((mixer, param), value) in _mixed)
        {
            Tweens.Kill(mixer);
            mixer.SetFloat(param, value);
        }
        _mixed.Clear();
    }

    private void Release()
    {
        OEF.Instance.sysPause.Set(this, false);
        Partner.ManagerOrNone<GuideManager>()?.ButtonLock.Set(this, false);
    }

    private void Update() => Events?.Broadcast(Enum_Event.GuildanceCondition_Time);

    private void UpdateCantPause() => Events?.Broadcast(Enum_Event.GuildanceCondition_TimeCantPause);
}

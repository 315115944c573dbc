namespace tarn.home.AI;

/// <summary>Decides what somebody does next.</summary>
public class AIPart : CharacterPart
{
    /// <summary>No behaviour: whoever has none follows his own habits.</summary>
    public const string NoneAI = "";
    public const string NPCAI = "test:walk";
    public static string stopStr = "stop";

    private HomeTimeManager? m_timeMgr;
    private Habits? habits;
    private bool isPlaying;

    public string curTree = "", lastTree = "";

    /// <summary>The behaviour that begins with the next step, or <see cref="stopStr"/>.</summary>
    public string nextTree = "";
    public SceneObject? go_view;

    public override enPart type => enPart.ai;

    public bool IsPlaying => isPlaying;

    public HomeTimeManager? timeMgr => m_timeMgr ??= CBus.Instance.GetManager("HomeTimeManager", true) as HomeTimeManager;

    public override void OnCreate(SceneObject view) => go_view = view;

    public override void OnPostInit() => habits = new(master);

    public void Play(string behavior)
    {
        (lastTree, curTree) = (curTree, behavior);
        isPlaying = true;
    }

    public void Stop() => isPlaying = false;

    public void Pause() => isPlaying = false;

    public void RePlay(bool reset) => isPlaying = true;

    public void SafeStop() => nextTree = stopStr;

    /// <summary>In a group only the first one decides.</summary>
    public bool CanUpdateAI() =>
        master is { isRecycled: false, groupPart: { } group } && timeMgr is not { IsPause: true } && Alive(go_view) && (!group.CheckExist() || group.CheckIsLeader());

    public override void OnUpdate()
    {
        if (nextTree == stopStr)
            Stop();
        else if (nextTree != "")
        {
            Play(nextTree);
            nextTree = "";
        }
        if (curTree == NoneAI && CanUpdateAI())
            habits?.Update(isPlaying);
    }

    public override void OnDestroy() => (isPlaying, habits) = (false, null);
}

using Simple.BehaviorTree;

namespace tarn.home.AI;

/// <summary>Decides what somebody does next.</summary>
public class AIPart : CharacterPart
{
    public const string NoneAI = "";
    public const string NPCAI = "test:walk";
    public static string stopStr = "stop";

    private HomeTimeManager? m_timeMgr;
    private BehaviorTree? m_behaviorTree;

    public string curTree = "", lastTree = "";

    /// <summary>The behaviour that begins with the next step, or <see cref="stopStr"/>.</summary>
    public string nextTree = "";
    public SceneObject? go_view;

    public override enPart type => enPart.ai;

    public BehaviorTree? BehaviorTree => m_behaviorTree;

    public bool IsPlaying => m_behaviorTree is { IsPlaying: true };

    public HomeTimeManager? timeMgr => m_timeMgr ??= Partner.Manager<HomeTimeManager>();

    public override void OnCreate(SceneObject view)
    {
        go_view = view;
        m_behaviorTree = view.GetOrAdd<BehaviorTree>();
        m_behaviorTree.onCanUpdateTree += CanUpdateAI;
    }

    public override void OnPostInit() => m_behaviorTree?.SetOwner(master);

    public void Play(string behavior)
    {
        // Whoever is lifted twice still knows what he did before.
        if (behavior != curTree)
            lastTree = curTree;
        curTree = behavior;
        // What was to come next needn't begin twice.
        if (nextTree == behavior)
            nextTree = "";
        m_behaviorTree?.Play(behavior);
    }

    public void Stop() => m_behaviorTree?.Stop();

    public void Pause() => m_behaviorTree?.Pause();

    public void RePlay(bool reset) => m_behaviorTree?.RePlay(reset);

    public void SafeStop() => nextTree = stopStr;

    /// <summary>In a group only the first one decides.</summary>
    public bool CanUpdateAI() =>
        master is { isRecycled: false, groupPart: { } group } && timeMgr is not { IsPause: true } && Alive(go_view) && (!group.CheckExist() || group.CheckIsLeader());

    public override void OnUpdate()
    {
        if (m_behaviorTree is { isUpdating: true } || nextTree == "")
            return;
        if (nextTree == stopStr)
            Stop();
        else
        {
            Play(nextTree);
            nextTree = "";
        }
    }

    public override void OnDestroy()
    {
        if (!Alive(m_behaviorTree))
            return;
        m_behaviorTree.onCanUpdateTree -= CanUpdateAI;
        m_behaviorTree.Stop();
        m_behaviorTree.ClearOwner();
    }
}

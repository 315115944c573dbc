using Simple.BehaviorTree;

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
    private BehaviorTree? m_behaviorTree;

    /// <summary>Habits may have their way.</summary>
    private bool isFree;

    public string curTree = "", lastTree = "";

    /// <summary>The behaviour that begins with the next step, or <see cref="stopStr"/>.</summary>
    public string nextTree = "";
    public SceneObject? go_view;

    public override enPart type => enPart.ai;

    public BehaviorTree? BehaviorTree => m_behaviorTree;

    public bool IsPlaying => m_behaviorTree is { IsPlaying: true } || isFree && curTree == NoneAI;

    public HomeTimeManager? timeMgr => m_timeMgr ??= CBus.Instance.GetManager("HomeTimeManager", true) as HomeTimeManager;

    public override void OnCreate(SceneObject view)
    {
        go_view = view;
        m_behaviorTree = view.GetOrAdd<BehaviorTree>();
        m_behaviorTree.onCanUpdateTree += CanUpdateAI;
    }

    public override void OnPostInit()
    {
        m_behaviorTree?.SetOwner(master);
        habits = new(master);
    }

    public void Play(string behavior)
    {
        (lastTree, curTree) = (curTree, behavior);
        isFree = true;
        m_behaviorTree?.Play(behavior);
    }

    public void Stop()
    {
        isFree = false;
        m_behaviorTree?.Stop();
    }

    public void Pause()
    {
        isFree = false;
        m_behaviorTree?.Pause();
    }

    public void RePlay(bool reset)
    {
        isFree = true;
        m_behaviorTree?.RePlay(reset);
    }

    public void SafeStop() => nextTree = stopStr;

    /// <summary>In a group only the first one decides.</summary>
    public bool CanUpdateAI() =>
        master is { isRecycled: false, groupPart: { } group } && timeMgr is not { IsPause: true } && Alive(go_view) && (!group.CheckExist() || group.CheckIsLeader());

    public override void OnUpdate()
    {
        if (m_behaviorTree is { isUpdating: true })
            return;
        if (nextTree == stopStr)
            Stop();
        else if (nextTree != "")
        {
            Play(nextTree);
            nextTree = "";
        }
        if (curTree == NoneAI && CanUpdateAI())
            habits?.Update(isFree);
    }

    public override void OnDestroy()
    {
        (isFree, habits) = (false, null);
        if (!Alive(m_behaviorTree))
            return;
        m_behaviorTree.onCanUpdateTree -= CanUpdateAI;
        m_behaviorTree.Stop();
        m_behaviorTree.ClearOwner();
    }
}

using Simple.BehaviorTree;

namespace tarn.home.AI;

/// <summary>Runs the character's behaviour tree.</summary>
public class AIPart : CharacterPart
{
    public const string NoneAI = "";
    public const string NPCAI = "test:walk";
    public static string stopStr = "stop";

    private HomeTimeManager? _timeMgr;
    private BehaviorTree? _behaviorTree;

    public string curTree = "", lastTree = "";

    /// <summary>The behaviour to start in the next step, or <see cref="stopStr"/>.</summary>
    public string nextTree = "";
    public SceneObject? go_view;

    public override enPart type => enPart.ai;

    public BehaviorTree? BehaviorTree => _behaviorTree;

    public bool IsPlaying => _behaviorTree is { IsPlaying: true };

    public HomeTimeManager? timeMgr => _timeMgr ??= Partner.Manager<HomeTimeManager>();

    public override void OnCreate(SceneObject view)
    {
        go_view = view;
        _behaviorTree = view.GetOrAdd<BehaviorTree>();
        _behaviorTree.onCanUpdateTree += CanUpdateAI;
    }

    public override void OnPostInit() => _behaviorTree?.SetOwner(master);

    public void Play(string behavior)
    {
        // Lifting a character twice must not overwrite what it did before the first time.
        if (behavior != curTree)
            lastTree = curTree;
        curTree = behavior;
        master.groupPart?.BreakUpGroup();
        // The requested behaviour has started now, and must not start again.
        if (nextTree == behavior)
            nextTree = "";
        if (master.inClickNav)
        {
            master.inClickNav = false;
            master.tagPart?.Add(TagPart.Busy, 0);
        }
        _behaviorTree?.Play(behavior);
    }

    /// <summary>Also ends the character's group: a member waits for its leader, and a leader for all members.</summary>
    public void Stop()
    {
        _behaviorTree?.Stop();
        master.groupPart?.BreakUpGroup();
    }

    public void Pause() => _behaviorTree?.Pause();

    public void RePlay(bool reset) => _behaviorTree?.RePlay(reset);

    public void SafeStop() => nextTree = stopStr;

    /// <summary>In a group only the leader decides.</summary>
    public bool CanUpdateAI() =>
        master is { isRecycled: false, groupPart: { } group } && timeMgr is not { IsPause: true } && Alive(go_view) && (!group.CheckExist() || group.CheckIsLeader());

    public override void OnUpdate()
    {
        if (_behaviorTree is { isUpdating: true } || nextTree == "")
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
        if (!Alive(_behaviorTree))
            return;
        _behaviorTree.onCanUpdateTree -= CanUpdateAI;
        _behaviorTree.Stop();
        _behaviorTree.ClearOwner();
    }
}

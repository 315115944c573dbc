using Simple.BehaviorTree;

namespace tarn.home.AI;

/// <summary>Runs the character's behaviour tree.</summary>
public class AIPart : CharacterPart
{
    public const string NoneAI = "";
    public const string NPCAI = "test:walk";
    public static string stopStr = "stop";

    private HomeTimeManager? _timeMgr;

    public string curTree = "", lastTree = "";

    /// <summary>The behaviour to start in the next step, or <see cref="stopStr"/>.</summary>
    public string nextTree = "";
    public SceneObject? go_view;

    public override enPart type => enPart.ai;

    public BehaviorTree? BehaviorTree { get; private set; }

    public bool IsPlaying => BehaviorTree is { IsPlaying: true };

    public HomeTimeManager? timeMgr => _timeMgr ??= Partner.Manager<HomeTimeManager>();

    public override void OnCreate(SceneObject view)
    {
        go_view = view;
        BehaviorTree = view.GetOrAdd<BehaviorTree>();
        BehaviorTree.onCanUpdateTree += GoOn;
    }

    public override void OnPostInit() => BehaviorTree?.SetOwner(master);

    public void Play(string behavior)
    {
        // Lifting a character twice must not overwrite what it did before the first time.
        if (behavior != curTree)
            lastTree = curTree;
        curTree = behavior;
        master.Begin(() => BehaviorTree?.Play(behavior));
    }

    /// <summary>Also drops the behaviour that was to follow, and ends the character's group: a member waits for its leader, and a leader for all members.</summary>
    public void Stop()
    {
        if (nextTree != stopStr)
            nextTree = "";
        BehaviorTree?.Stop();
        master.groupPart?.BreakUpGroup();
    }

    /// <summary>Also ends the walk, which would go on without the behaviour.</summary>
    public void Pause()
    {
        BehaviorTree?.Pause();
        if (master.IsIn(enCharacterStates.move))
            master.Halt();
    }

    public void RePlay(bool reset) => BehaviorTree?.RePlay(reset);

    public void SafeStop() => nextTree = stopStr;

    /// <summary>In a group only the leader decides.</summary>
    public bool CanUpdateAI() =>
        master is { isRecycled: false, groupPart: { } group } && timeMgr is not { IsPause: true } && Alive(go_view) && (!group.CheckExist() || group.CheckIsLeader());

    public override void OnUpdate()
    {
        if (BehaviorTree is { isUpdating: true } || nextTree == "")
            return;
        if (nextTree == stopStr)
            Stop();
        else
            Play(nextTree);
    }

    public override void OnDestroy()
    {
        if (!Alive(BehaviorTree))
            return;
        BehaviorTree.onCanUpdateTree -= GoOn;
        BehaviorTree.Stop();
        BehaviorTree.ClearOwner();
    }

    // Behaviour that begins anew, as after a closer look, first finishes what the character was doing.
    private bool GoOn() => CanUpdateAI() && (BehaviorTree is not { IsPlaying: true, Root.IsInStack: false } || master.workPart!.Finish());
}

/// <summary>Decides for each step whether the battle advances in it, and queues actions that have to wait for the end of a step.</summary>
internal sealed class BattleSteps(BattleControlManager battle, LevelManager levels)
{
    private readonly Queue<Action> _waiting = [];

    // Lets the battle advance during a wait, to execute an operation or a lesson's order.
    private bool _isActingInWait;

    /// <summary>
    /// Whether the battle advances in this step. It is decided once at the start of the step and used by all parts of the battle: the frame
    /// counter, the sides, units, buffs, bullets, zones and weather advance together or not at all.
    /// </summary>
    public bool IsMoving { get; private set; }

    /// <summary>In slow motion: the number of this step since the last battle frame, from 1. Views interpolate with it.</summary>
    public int Glide { get; private set; }

    /// <summary>A step is running. Changes between two steps have to be recorded, those within one follow from the record.</summary>
    public bool IsUnderWay { get; private set; }

    /// <summary>The film that plays over the battle. Queued actions wait for its end.</summary>
    public BuffSkillVideo? Film { get; set; }

    /// <summary>Neither a film nor the end of the battle blocks the steps.</summary>
    public bool CanGoOn => Film is null && !levels.IsGameOver;

    public void Begin()
    {
        IsMoving = battle is not { isBulletTime: true, isLogicalFrame: false } && !IsWaiting();
        Glide = IsMoving ? 1 : Math.Min(Glide + 1, GameSetting.Instance.bulletTimeDelayFrame);
        IsUnderWay = true;
    }

    /// <summary>Ends the step, and runs the queued actions.</summary>
    public void End()
    {
        IsMoving = false;
        CatchUp();
    }

    /// <summary>Runs the actions that were queued for the end of the step.</summary>
    public void CatchUp()
    {
        IsUnderWay = false;
        while (CanGoOn && _waiting.TryDequeue(out var action))
            action();
    }

    /// <summary>
    /// Runs an action between two steps, where a replay can repeat it: immediately, or after the running step.
    /// It never runs once the battle has ended.
    /// </summary>
    public void Between(Action action)
    {
        if (IsUnderWay || !CanGoOn)
        {
            _waiting.Enqueue(action);
            return;
        }
        // The caller may be the UI, but the action belongs to the battle.
        using var shown = new ShownScope(false);
        action();
    }

    /// <summary>Lets the battle advance during its current wait, so that an order can be executed.</summary>
    public void ActInWait() => _isActingInWait = true;

    /// <summary>Ends the effect of <see cref="ActInWait"/>: the next wait stops the battle again.</summary>
    public void ForgetActing() => _isActingInWait = false;

    /// <summary>Lets the battle advance after its end, so that the remaining units come to a halt.</summary>
    public void MoveOn() => IsMoving = true;

    // No battle time passes during the loading screen, a lesson or the choice of a card.
    private bool IsWaiting()
    {
        if (battle.currentState is not (BattleControlManager.State.FirstGuildance or BattleControlManager.State.StartGuildance or BattleControlManager.State.TakeTeamCard))
            return false;
        _isActingInWait |= battle.GetTeamData(1)?.HasOperations == true || battle.GetTeamData(2)?.HasOperations == true;
        return !_isActingInWait || battle.currentState == BattleControlManager.State.StartGuildance && levels.currentLevel!.isStartGuildanceFinish;
    }
}

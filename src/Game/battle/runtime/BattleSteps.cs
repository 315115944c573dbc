/// <summary>Decides for each step whether the battle moves in it, and queues what has to wait for the end of a step.</summary>
internal sealed class BattleSteps(BattleControlManager battle, LevelManager levels)
{
    private readonly Queue<Action> _waiting = [];

    // An operation or a lesson's order has to be carried out although the battle would wait.
    private bool _isActingInWait;

    /// <summary>
    /// Whether the battle moves in this step. It is settled once, as the step begins, and everything of the battle asks it: the frame
    /// counter, the sides, units, buffs, bullets, zones and weather move together or not at all.
    /// </summary>
    public bool IsMoving { get; private set; }

    /// <summary>In slow motion: the number of this step since the battle's last move, from 1 on. Pictures move by it.</summary>
    public int Glide { get; private set; }

    /// <summary>A step is running. What happens between two steps has to be recorded; what happens within one follows from the record.</summary>
    public bool IsUnderWay { get; private set; }

    /// <summary>The film that plays over the battle. Queued actions wait for its end.</summary>
    public BuffSkillVideo? Film { get; set; }

    /// <summary>Neither a film nor the end of the battle holds the steps.</summary>
    public bool CanGoOn => Film is null && !levels.IsGameOver;

    public void Begin()
    {
        IsMoving = battle is not { isBulletTime: true, isLogicalFrame: false } && !IsWaiting();
        Glide = IsMoving ? 1 : Math.Min(Glide + 1, GameSetting.Instance.bulletTimeDelayFrame);
        IsUnderWay = true;
    }

    /// <summary>Stops the battle's moves until the next step begins, and runs what has waited.</summary>
    public void End()
    {
        IsMoving = false;
        CatchUp();
    }

    /// <summary>Runs what has waited for the end of the step.</summary>
    public void CatchUp()
    {
        IsUnderWay = false;
        while (CanGoOn && _waiting.TryDequeue(out var action))
            action();
    }

    /// <summary>
    /// Runs an action between two steps, where a replay can repeat it: at once, or when the running step is over.
    /// It never runs once the battle has ended.
    /// </summary>
    public void Between(Action action)
    {
        if (IsUnderWay || !CanGoOn)
        {
            _waiting.Enqueue(action);
            return;
        }
        // The call may come from the screen, but what it does belongs to the battle.
        using var shown = new ShownScope(false);
        action();
    }

    /// <summary>Lets the battle move during its present wait, so that an order can be carried out.</summary>
    public void ActInWait() => _isActingInWait = true;

    /// <summary>Ends the effect of <see cref="ActInWait"/>: the next wait holds the battle again.</summary>
    public void ForgetActing() => _isActingInWait = false;

    /// <summary>Lets the battle move once it is over, so that the remaining units come to a stand.</summary>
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

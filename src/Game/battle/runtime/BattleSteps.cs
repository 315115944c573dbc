/// <summary>Says of each step of a battle whether it moves it, and keeps what has to wait for the end of a step.</summary>
internal sealed class BattleSteps(BattleControlManager battle, LevelManager levels)
{
    private readonly Queue<Action> _waiting = [];

    // Somebody acts while the battle would wait: a lesson has told them to, or the player has.
    private bool _isActingInWait;

    /// <summary>
    /// Whether the battle moves in this step. It is settled once, as the step begins, and everything of the battle asks it: the frame
    /// counter, the sides, units, buffs, bullets, zones and weather move together or not at all.
    /// </summary>
    public bool IsMoving { get; private set; }

    /// <summary>In slow motion: which step of the way to the battle's next move this is, from 1 on. Pictures glide by it.</summary>
    public int Glide { get; private set; }

    /// <summary>What comes between two steps can be repeated from a record; what comes in one follows from it.</summary>
    public bool IsUnderWay { get; private set; }

    /// <summary>The film that plays over the battle. All else that comes between the two steps waits for its end.</summary>
    public BuffSkillVideo? Film { get; set; }

    /// <summary>Neither a film nor the end of the battle is in the way.</summary>
    public bool CanGoOn => Film is null && !levels.IsGameOver;

    public void Begin()
    {
        IsMoving = battle is not { isBulletTime: true, isLogicalFrame: false } && !IsWaiting();
        Glide = IsMoving ? 1 : Math.Min(Glide + 1, GameSetting.Instance.bulletTimeDelayFrame);
        IsUnderWay = true;
    }

    /// <summary>Nothing moves until the next step begins.</summary>
    public void End()
    {
        IsMoving = false;
        CatchUp();
    }

    /// <summary>Does what has waited for the end of the step.</summary>
    public void CatchUp()
    {
        IsUnderWay = false;
        while (CanGoOn && _waiting.TryDequeue(out var action))
            action();
    }

    /// <summary>
    /// Does something to the battle between two of its steps, where a record can repeat it: at once, or when the running step is over.
    /// Nothing happens to a battle that has ended.
    /// </summary>
    public void Between(Action action)
    {
        if (IsUnderWay || !CanGoOn)
        {
            _waiting.Enqueue(action);
            return;
        }
        // The player's hand may come from the screen, but what it does belongs to the battle.
        using var shown = new ShownScope(false);
        action();
    }

    /// <summary>Lets the battle move until its wait is over, since somebody is to act.</summary>
    public void ActInWait() => _isActingInWait = true;

    /// <summary>The next wait is one of its own.</summary>
    public void ForgetActing() => _isActingInWait = false;

    /// <summary>There is nothing more to wait for: those who are left come to stand.</summary>
    public void MoveOn() => IsMoving = true;

    // The time of a loading screen or a lesson is the player's, not the battle's.
    private bool IsWaiting()
    {
        if (battle.currentState is not (BattleControlManager.State.FirstGuildance or BattleControlManager.State.StartGuildance or BattleControlManager.State.TakeTeamCard))
            return false;
        _isActingInWait |= battle.GetTeamData(1)?.HasOperations == true || battle.GetTeamData(2)?.HasOperations == true;
        return !_isActingInWait || battle.currentState == BattleControlManager.State.StartGuildance && levels.currentLevel!.isStartGuildanceFinish;
    }
}

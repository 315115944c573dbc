public partial class BattleControlManager
{
    private readonly Queue<Action> _betweenSteps = [];

    // Somebody acts while the battle would wait: a lesson has told them to, or the player has.
    private bool _isActingInWait;

    /// <summary>
    /// Whether the battle moves in this step. It is settled once, as the step begins, and everything of the battle asks it: the frame
    /// counter, the sides, units, buffs, bullets, zones and weather move together or not at all.
    /// </summary>
    public bool isMoving { get; private set; }

    /// <summary>In slow motion: which step of the way to the battle's next move this is, from 1 on. Pictures glide by it.</summary>
    internal int GlideSteps { get; private set; }

    /// <summary>The battle's step is under way; what comes between two steps can be repeated from a record.</summary>
    internal bool IsInStep { get; private set; }

    /// <summary>The film that plays over the battle. All else that comes between the two steps waits for its end.</summary>
    internal BuffSkillVideo? Film { get; set; }

    /// <summary>The result says that the player has left the battle.</summary>
    internal bool HasLeft
    {
        get => currentPlayerTeamData?.battleData?.battleResult.isExitBattle == true;
        private set
        {
            if (currentPlayerTeamData?.battleData is { } data)
                data.battleResult.isExitBattle = value;
        }
    }

    /// <summary>Tells that the battle is about to move; whoever compares battles looks at them then.</summary>
    internal event Action? Moving;

    /// <summary>One step, in which the battle moves or not.</summary>
    public void Update()
    {
        if (_levelManager.IsGameOver)
            return;
        isMoving = false;
        CatchUp();
        if (Film is null && _replayManager.isReplay)
            FollowRecord();
        if (Film is not null || _levelManager.IsGameOver)
            return;
        _lockStepManager?.HandleReceived();
        isMoving = (!_isBulletTime || _isLogicalFrame) && !IsWaiting();
        GlideSteps = isMoving ? 1 : Math.Min(GlideSteps + 1, Delay);
        IsInStep = true;
        if (isMoving)
            Move();
        UpdateState();
        BulletTimeHandler();
    }

    /// <summary>Does something to the battle between two of its steps, where a record can repeat it: at once, or when the running step is over.</summary>
    internal void BetweenSteps(Action action)
    {
        if (IsInStep || Film is not null)
        {
            _betweenSteps.Enqueue(action);
            return;
        }
        // The player's hand may come from the screen, but what it does belongs to the battle.
        using var battle = new ShownScope(false);
        action();
    }

    /// <summary>Lets the battle move until its wait is over, since somebody is to act.</summary>
    internal void ActInWait() => _isActingInWait = true;

    private void ResetSteps()
    {
        _betweenSteps.Clear();
        IsInStep = _isActingInWait = isMoving = false;
        GlideSteps = 0;
        Film = null;
    }

    // The time of a loading screen or a lesson is the player's, not the battle's.
    private bool IsWaiting()
    {
        if (currentState is not (State.FirstGuildance or State.StartGuildance or State.TakeTeamCard))
            return false;
        _isActingInWait |= GetTeamData(1)?.HasOperations == true || GetTeamData(2)?.HasOperations == true;
        return !_isActingInWait || currentState == State.StartGuildance && CurrentLevel.isStartGuildanceFinish;
    }

    private void Move()
    {
        _snapshotFactory.Moment++;
        Moving?.Invoke();
        GetTeamData(1)?.Update(_battleFrame);
        GetTeamData(2)?.Update(_battleFrame);
        _battleFrame++;
    }

    private void CatchUp()
    {
        IsInStep = false;
        while (Film is null && _betweenSteps.TryDequeue(out var action))
            action();
    }

    private void FollowRecord()
    {
        while (!_levelManager.IsGameOver && Film is null && _replayManager.TakeNote(_battleFrame) is { } note)
            Repeat(note);
        while (_replayManager.IsCurrentFrameHasOperation(_battleFrame))
        {
            var log = _replayManager.GetNextOL();
            // The choice was made: whoever watches need not make it.
            if (log.getTeamCardIndex >= 0)
                Pause(false);
            QueueOperations(log);
        }
    }

    private void Repeat(in Replay.Note note)
    {
        switch (note.Kind)
        {
            case Replay.NoteKind.Order:
                (Partner.Factory<GuildanceOrderFactory>().Produce(note.Value) as BattleOrder)?.Change();
                break;
            case Replay.NoteKind.FoundCard:
                TakeFoundCard(note.Value);
                break;
            case Replay.NoteKind.GoOn:
                CurrentLevel.GoOn();
                break;
            case Replay.NoteKind.End:
                HasLeft = note.Second == 1;
                _levelManager.GameOver(note.Value == 1, true);
                break;
        }
    }
}

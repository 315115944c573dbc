public partial class ReplayManager
{
    public void AddOperationLogUseCard(int frame, int cardIndex, long xSN, int teamNO)
    {
        var log = Replay.OperationLog.Nothing(frame);
        if (teamNO == 1)
            (log.cardIndex, log.xSN) = (cardIndex, xSN);
        else if (teamNO == 2)
            (log.cardIndexTeam2, log.xSNTeam2) = (cardIndex, xSN);
        Note(log);
    }

    public void AddOperationLogRefreshCards(int frame, int teamNO)
    {
        var log = Replay.OperationLog.Nothing(frame);
        log.isRefreshCard = teamNO == 1;
        log.isRefreshCardTeam2 = teamNO == 2;
        Note(log);
    }

    public void AddOperationLogGetTeamCard(int frame, int getTeamCardIndex, int teamNO)
    {
        var log = Replay.OperationLog.Nothing(frame);
        if (teamNO == 1)
            log.getTeamCardIndex = getTeamCardIndex;
        else if (teamNO == 2)
            log.getTeamCardIndexTeam2 = getTeamCardIndex;
        Note(log);
    }

    /// <summary>Whether the replay has an operation for this frame.</summary>
    public bool IsCurrentFrameHasOperation(int frame) => _operationIndex < replay.operationLogList.Count && _nextOperation.frame == frame;

    /// <summary>The replay's next operation.</summary>
    public Replay.OperationLog GetNextOL()
    {
        var operation = _nextOperation;
        _operationIndex++;
        ReadNext();
        return operation;
    }

    /// <summary>Records a change that the log of operations has no field for. A replay never changes its own record.</summary>
    internal void AddNote(Replay.NoteKind kind, int value = 0, int second = 0)
    {
        if (!isReplay)
            replay.notes.Add(new(Partner.Manager<BattleControlManager>().GetBattleFrame(), kind, value, second));
    }

    /// <summary>A position on the screen that the battle depends on: the given one, which is recorded, or in a replay the recorded one.</summary>
    internal (int XSN, int YSN) PlaceOnScreen(int xSN, int ySN)
    {
        AddNote(Replay.NoteKind.Place, xSN, ySN);
        return isReplay && TakeNow(Replay.NoteKind.Place) is { } note ? (note.Value, note.Second) : (xSN, ySN);
    }

    /// <summary>The replay's next event for a frame, or null.</summary>
    internal Replay.Note? TakeNote(int frame)
    {
        if (_noteIndex >= replay.notes.Count)
            return null;
        var note = replay.notes[_noteIndex];
        if (note.Frame != frame || note.Kind is Replay.NoteKind.Wait or Replay.NoteKind.Place)
            return null;
        _noteIndex++;
        return note;
    }

    /// <summary>Whether the recorded battle waited for lessons at this point.</summary>
    internal bool TakeWait() => isReplay && TakeNow(Replay.NoteKind.Wait) is not null;

    private Replay.Note? TakeNow(Replay.NoteKind kind)
    {
        if (_noteIndex >= replay.notes.Count)
            return null;
        var note = replay.notes[_noteIndex];
        if (note.Kind != kind || note.Frame != Partner.Manager<BattleControlManager>().GetBattleFrame())
            return null;
        _noteIndex++;
        return note;
    }

    /// <summary>Starts the replay at its first entry.</summary>
    private void RewindRecord()
    {
        _operationIndex = _noteIndex = 0;
        ReadNext();
    }

    private void ReadNext()
    {
        if (_operationIndex < replay.operationLogList.Count)
            _nextOperation = replay.operationLogList[_operationIndex];
    }

    // A replay never changes its own record.
    private void Note(Replay.OperationLog log)
    {
        if (!isReplay)
            replay.operationLogList.Add(log);
    }
}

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

    /// <summary>Whether the stored battle has something to do in this frame.</summary>
    public bool IsCurrentFrameHasOperation(int frame) => _operationIndex < replay.operationLogList.Count && _nextOperation.frame == frame;

    /// <summary>What the stored battle does next.</summary>
    public Replay.OperationLog GetNextOL()
    {
        var operation = _nextOperation;
        _operationIndex++;
        ReadNext();
        return operation;
    }

    private void ReadNext()
    {
        if (_operationIndex < replay.operationLogList.Count)
            _nextOperation = replay.operationLogList[_operationIndex];
    }

    // A stored battle never changes its own record.
    private void Note(Replay.OperationLog log)
    {
        if (!isReplay)
            replay.operationLogList.Add(log);
    }
}

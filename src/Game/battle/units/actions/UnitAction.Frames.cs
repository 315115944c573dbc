public partial class UnitAction
{
    /// <summary>The current frame within the running state.</summary>
    public int currentFrame;

    /// <summary>The duration of all states in this run, in frames.</summary>
    public int frameTotal;

    /// <summary>If above 0, overrides the duration of every state.</summary>
    public int _setFrameMax;

    public UnitState? currentState;

    /// <summary>The playback speed of a normal attack, so that it ends before the next one is due.</summary>
    public long speedUpFrameRateSN;

    private int _currentStateIndex;
    private int _executedFrames;
    private long _speedUpFrameSN;
    private long _hastenedFrameSN;

    // For a state that is played several times: the number of the current run, the number of runs, and the state that they belong to.
    private int _curStatePlayTimes;
    private int _playTimesValue;
    private int _lastStateIndex;

    public int excuteFrame => _executedFrames;

    public void SetFrameMax(int frame) => _setFrameMax = frame;

    public int GetFrameMax() => _setFrameMax;

    public long GetSpeedSN() => currentState?.GetSpeedSN(currentFrame) ?? 0;

    public long GetOffsetXSN() => currentState?.GetZeroXOffset(currentFrame) ?? 0;

    public long GetOffsetYSN() => currentState?.GetZeroYOffset(currentFrame) ?? 0;

    /// <summary>The level of the running state; -1 when it has ended, so that any action may follow.</summary>
    public int GetCurrentActionLevel() => currentState is null || IsCurrentStateFinish() ? -1 : currentState.GetActionLevel();

    /// <summary>Whether the action is in its last frames, where another one of the same level may already follow.</summary>
    public bool IsInBackShake() => ca.backShakeFrame > 0 && _executedFrames >= 0 && ca.backShakeFrame >= frameTotal - _executedFrames;

    /// <summary>Starts the first state that can be played. Returns true when there is none.</summary>
    public bool Excute()
    {
        isForceChange = false;
        _currentStateIndex = _executedFrames = 0;
        _lastStateIndex = -1;
        _hastenedFrameSN = speedUpFrameRateSN = SafeMath.safeNumberTime;
        return ChangeState();
    }

    /// <summary>Runs one frame of the battle. Returns true when the action has ended.</summary>
    public bool Update()
    {
        currentState?.ExcuteFrameEvent(currentFrame);
        // One of the events may have ended the action.
        if (currentState is not { } state)
            return true;
        state.ExcuteSound(currentFrame);
        state.ExcuteEffect(currentFrame);
        state.SetOffsetSN(currentFrame);
        Advance();
        if (!IsCurrentStateFinish())
            return false;
        state.ExcuteAllFrameEvent(currentFrame);
        if (currentState is null)
            return true;
        if (ca.stateIdList[_currentStateIndex].bPlayTimes && _playTimesValue > _curStatePlayTimes)
            _curStatePlayTimes++;
        else
            _currentStateIndex++;
        return ChangeState();
    }

    private bool IsCurrentStateFinish() => _setFrameMax >= 1 ? _setFrameMax < currentFrame : currentState!.IsFinish(currentFrame);

    private void Advance()
    {
        if (!isNormalAttack)
        {
            currentFrame++;
            _executedFrames++;
            return;
        }
        _speedUpFrameSN += speedUpFrameRateSN;
        _hastenedFrameSN += speedUpFrameRateSN;
        currentFrame = SafeMath.SafeNumberToInt(_speedUpFrameSN);
        _executedFrames = SafeMath.SafeNumberToInt(_hastenedFrameSN);
    }

    // Starts the state at the index, or the next one that can be played. Returns true when there is none.
    private bool ChangeState()
    {
        for (; _currentStateIndex < _stateList.Count; _currentStateIndex++)
        {
            var state = _stateList[_currentStateIndex];
            if (state is UnitStateTransition transition && !transition.CheckActionId(_owner!.lastActionId) || !CountPlayTimes())
                continue;
            currentState = state;
            state.Reuse();
            currentFrame = _createBulletIterator = 0;
            _speedUpFrameSN = SafeMath.safeNumberTime;
            return false;
        }
        return true;
    }

    // The number of runs is computed when the action reaches the state; if it is 0, the state is skipped.
    private bool CountPlayTimes()
    {
        var row = ca.stateIdList[_currentStateIndex];
        if (!row.bPlayTimes || _currentStateIndex == _lastStateIndex)
            return true;
        _curStatePlayTimes = 1;
        _playTimesValue = SafeMath.SafeNumberToInt(Formula.GetValueSN(row.timesSource, row.customDataTag, row.timesRate_SN, snapshot!, null, null));
        if (_playTimesValue < 1)
            return false;
        _lastStateIndex = _currentStateIndex;
        return true;
    }
}

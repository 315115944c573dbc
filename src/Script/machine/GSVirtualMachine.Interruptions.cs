namespace as3.loomMVC.gs;

/// <summary>
/// Re-entrant calls: calls into a machine that is running, asleep or paused. They leave the interrupted state exactly as it was
/// and return the function's own result. If the function falls asleep, they return its current register, and the interrupted
/// run waits until the function has ended.
/// </summary>
public partial class GSVirtualMachine
{
    // Functions that fell asleep while the instruction that called them was still running; they continue after it.
    private List<GSFunctionState[]>? _asleep;

    /// <summary>Where a run or re-entrant call last failed; the machine's own position may have changed since.</summary>
    public (int Instruction, int Line, int PreviousLine) failedAt { get; private set; }

    // The topmost paused run that a later re-entrant call has interrupted, or null while the current one is paused.
    private GSFunctionState? WaitingBelow
    {
        get
        {
            if (paused)
                return null;
            if (_asleep?.LastOrDefault(frames => frames[^1].Run.IsPaused) is { } function)
                return function[^1];
            for (var depth = _depth - 1; depth >= 0; depth--)
                if (_callStack[depth] is { IsInterrupted: true, Run.IsPaused: true } frame)
                    return frame;
            return null;
        }
    }

    private RunState Run
    {
        get => new(reg, thisObj, numArgs, JudgeFail, paused, sleepTimer, _sleepAfterPause);
        set => (reg, thisObj, numArgs, JudgeFail, paused, sleepTimer, _sleepAfterPause) = value;
    }

    private object? CallReentrant(Seq<object?> script, int entry, object? thisObj, Array? args)
    {
        var (depth, run) = (_depth, _runNumber);
        Interrupt();
        localStack = [];
        Enter(script, entry, thisObj, args);
        RunAbove(depth);
        return _runNumber == run ? LeaveReentrantCall(depth) : reg;
    }

    private void Interrupt()
    {
        var frame = PushFrame();
        (frame.IsInterrupted, frame.Run) = (true, Run);
        paused = false;
        sleepTimer = 0;
        _sleepAfterPause = 0;
    }

    // The tick in which a function ends decrements the timer, which must not wake a paused run.
    private void ReturnTo(GSFunctionState frame)
    {
        Restore(frame);
        if (paused)
            sleepTimer = System.Math.Max(1, sleepTimer);
    }

    // Leaves a re-entrant call that has ended or fallen asleep, and returns its result.
    private object? LeaveReentrantCall(int depth)
    {
        if (_depth < depth)
            return reg;
        if (_depth > depth)
        {
            var register = reg;
            if (_loops > 0)
                SuspendSleeping(depth);
            else
                sleepTimer--;
            return register;
        }
        var frame = _callStack[depth];
        sleepTimer = frame.Run.SleepTimer;
        var result = frame.Run.Register;
        frame.Run.Register = null;
        // The interrupted run was resumed meanwhile.
        if (frame.Run.IsResumed && _loops == 0)
            tryOEFEfficientOptimized();
        return result;
    }

    private void SuspendSleeping(int depth)
    {
        var function = new GSFunctionState { ptr = _position, script = _script, localStack = localStack, IsInterrupted = true, Run = Run };
        (_asleep ??= []).Add([.. _callStack.Take(_depth).Skip(depth + 1), function]);
        _callStack.Length = depth + 1;
        Unwind(depth);
    }

    private void ResumeSleeping()
    {
        var functions = _asleep!;
        _asleep = null;
        foreach (var frames in functions)
        {
            Interrupt();
            foreach (var frame in frames[..^1])
                _callStack[_depth++] = frame;
            Restore(frames[^1]);
        }
    }
}

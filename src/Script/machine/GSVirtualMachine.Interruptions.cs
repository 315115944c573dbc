namespace as3.loomMVC.gs;

/// <summary>
/// Calls from outside into a machine that is at work, asleep or paused. They leave what they interrupt exactly as it was, and
/// their caller gets the function's own result. A function that falls asleep itself gives the register that it has then; what
/// it has interrupted waits until it has ended.
/// </summary>
public partial class GSVirtualMachine
{
    // Functions that fell asleep while the instruction that called them was still running; they go on after it.
    private List<GSFunctionState[]>? asleep;

    /// <summary>Where a run or call from outside last failed; the machine's own position may have changed since.</summary>
    public (int Instruction, int Line, int PreviousLine) failedAt { get; private set; }

    // The topmost paused run that a later call from outside has interrupted, or none while the current one is paused.
    private GSFunctionState? WaitingBelow
    {
        get
        {
            if (paused)
                return null;
            if (asleep?.LastOrDefault(frames => frames[^1].Run.IsPaused) is { } function)
                return function[^1];
            for (var depth = runTimeFunctionStackPtr - 1; depth >= 0; depth--)
                if (runTimePtrStack[depth] is { IsInterrupted: true, Run.IsPaused: true } frame)
                    return frame;
            return null;
        }
    }

    private RunState Run
    {
        get => new(reg, thisObj, numArgs, JudgeFail, paused, sleepTimer, saveSleepTimer);
        set => (reg, thisObj, numArgs, JudgeFail, paused, sleepTimer, saveSleepTimer) = value;
    }

    private object? CallFromOutside(Seq<object?> script, int entry, object? thisObj, Array? args)
    {
        var (depth, run) = (runTimeFunctionStackPtr, runNumber);
        Interrupt();
        localStack = [];
        Enter(script, entry, thisObj, args);
        RunAbove(depth);
        return runNumber == run ? ComeBack(depth) : reg;
    }

    private void Interrupt()
    {
        var frame = PushFrame();
        (frame.IsInterrupted, frame.Run) = (true, Run);
        paused = false;
        sleepTimer = 0;
        saveSleepTimer = 0;
    }

    // The tick in which a function ends lowers the timer, which must not wake a paused run.
    private void ReturnTo(GSFunctionState frame)
    {
        Restore(frame);
        if (paused)
            sleepTimer = System.Math.Max(1, sleepTimer);
    }

    // Gives the result of a call from outside that has ended or fallen asleep, and returns to the function at this depth.
    private object? ComeBack(int depth)
    {
        if (runTimeFunctionStackPtr < depth)
            return reg;
        if (runTimeFunctionStackPtr > depth)
        {
            var soFar = reg;
            if (loops > 0)
                SetAside(depth);
            else
                sleepTimer--;
            return soFar;
        }
        var frame = runTimePtrStack[depth];
        sleepTimer = frame.Run.SleepTimer;
        var result = frame.Run.Register;
        frame.Run.Register = null;
        // The interrupted run was resumed meanwhile.
        if (frame.Run.IsResumed && loops == 0)
            tryOEFEfficientOptimized();
        return result;
    }

    private void SetAside(int depth)
    {
        var function = new GSFunctionState { ptr = _ptr, script = _script, localStack = localStack, IsInterrupted = true, Run = Run };
        (asleep ??= []).Add([.. runTimePtrStack.Take(runTimeFunctionStackPtr).Skip(depth + 1), function]);
        runTimePtrStack.Length = depth + 1;
        Unwind(depth);
    }

    private void TakeUp()
    {
        var functions = asleep!;
        asleep = null;
        foreach (var frames in functions)
        {
            Interrupt();
            foreach (var frame in frames[..^1])
                runTimePtrStack[runTimeFunctionStackPtr++] = frame;
            Restore(frames[^1]);
        }
    }
}

namespace as3.loomMVC.gs;

/// <summary>
/// Calls from outside into a machine that is at work, asleep or paused. They leave what they interrupt exactly as it was, and
/// their caller gets the function's own result. A function that falls asleep itself gives the register that it has then; what
/// it has interrupted waits until it has ended.
/// </summary>
public partial class GSVirtualMachine
{
    // Functions that fell asleep while the instruction that called them was still at work; they go on once that is done.
    private List<GSFunctionState[]>? asleep;

    /// <summary>Where the script failed that was run last from outside; the machine may stand elsewhere again.</summary>
    public (int Instruction, int Line, int PreviousLine) failedAt { get; private set; }

    // The topmost run that waits for an answer, when a function that was called meanwhile stands above it.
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

    // The tick in which a function ends takes one off; what is paused must not go on by that.
    private void ReturnTo(GSFunctionState frame)
    {
        Restore(frame);
        if (paused)
            sleepTimer = System.Math.Max(1, sleepTimer);
    }

    // The function at this depth has called one from outside, which has ended or fallen asleep: gives its result.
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
        // Somebody has resumed it meanwhile.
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

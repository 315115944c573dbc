namespace as3.loomMVC.gs;

/// <summary>Calls and returns.</summary>
public partial class GSVirtualMachine
{
    // One for each depth, kept for the next call.
    private readonly Seq<GSFunctionState> runTimePtrStack = [];

    // -1 while nothing runs, 0 in the function that a run began with.
    private int runTimeFunctionStackPtr = -1;
    internal int Depth => runTimeFunctionStackPtr;
    internal GSFunctionState? currentFunctionState;

    /// <summary>Calls the code at an instruction at once and reports its errors; the interrupted run waits until the call has ended.</summary>
    public virtual object? inner_quickCall(int ptr)
    {
        if (!running)
            return reg;
        var depth = runTimeFunctionStackPtr;
        Interrupt();
        _ptr = ptr;
        MarkEntered();
        try
        {
            RunAbove(depth, isNoted: true);
        }
        catch (Error error)
        {
            try
            {
                Report(error);
            }
            finally
            {
                Unwind(depth);
            }
            return runTimePtrStack[depth].Run.Register;
        }
        return ComeBack(depth);
    }

    public virtual object? quickReboot(int nextPtr)
    {
        _ptr = nextPtr;
        tryOEFEfficientOptimized();
        return reg;
    }

    internal void Call(int target)
    {
        PushFrame();
        _ptr = target;
        MarkEntered();
    }

    /// <summary>Fills the parameters of the function that begins at the next instruction.</summary>
    internal void Pass(Seq<object?> args)
    {
        var first = stringPool.getInt(_ptr);
        for (var i = 1; i < numArgs; i++)
            localStack[first + i - 1] = args[i];
    }

    internal GSFunctionState PushFrame()
    {
        if (runTimeFunctionStackPtr >= runTimePtrStack.Length)
            runTimePtrStack.Add(new());
        var frame = runTimePtrStack[runTimeFunctionStackPtr++];
        frame.ptr = _ptr;
        frame.script = _script;
        frame.localStack = localStack;
        frame.IsInterrupted = false;
        return frame;
    }

    /// <summary>
    /// Returns from so many functions; returning from the first one ends the run. A call from outside never returns from the functions that it interrupts.
    /// </summary>
    internal void Return(int levels)
    {
        while (--runTimeFunctionStackPtr >= 0)
        {
            var frame = runTimePtrStack[runTimeFunctionStackPtr];
            if (frame.IsInterrupted)
                ReturnTo(frame);
            else if (--levels > 0)
                continue;
            else
                Restore(frame);
            return;
        }
        shut();
    }

    /// <summary>Runs a block, a second one if the first throws a script's error, and the last one in any case.</summary>
    internal void Try(int slot, int block, int otherwise, int? last)
    {
        var (depth, run) = (runTimeFunctionStackPtr, runNumber);
        localStack[slot] = null;
        try
        {
            RunBlock(block, depth);
        }
        catch (Error error) when (IsInBlock())
        {
            Unwind(depth);
            localStack[slot] = error;
            try
            {
                RunBlock(otherwise, depth);
            }
            catch (Error) when (last is not null && IsInBlock())
            {
                Unwind(depth);
                RunBlock(last.Value, depth);
                throw;
            }
        }
        if (last is { } final && runTimeFunctionStackPtr == depth)
            RunBlock(final, depth);

        bool IsInBlock() => runNumber == run && runTimeFunctionStackPtr > depth;
    }

    private void RunBlock(int target, int depth)
    {
        Call(target);
        RunAbove(depth);
    }

    // Goes back to the function at this depth, whatever was called from there.
    private void Unwind(int depth)
    {
        runTimeFunctionStackPtr = depth;
        Restore(runTimePtrStack[depth]);
    }

    private void Restore(GSFunctionState frame)
    {
        setScript(frame.script!);
        _ptr = frame.ptr;
        localStack = frame.localStack;
        if (frame.IsInterrupted)
            (frame.Run.Register, Run) = (reg, frame.Run);
    }

    private void MarkEntered()
    {
        if (Meta["dirtyList"] is not Array dirty)
            Meta["dirtyList"] = dirty = new();
        dirty[_ptr] = true;
    }
}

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

    /// <summary>Calls the code at an instruction at once.</summary>
    public virtual object? inner_quickCall(int ptr)
    {
        Call(ptr);
        tryOEFEfficientOptimized();
        return reg;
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

    /// <summary>Fills the parameters of the function that begins where the machine stands.</summary>
    internal void Pass(Seq<object?> args)
    {
        var first = stringPool.getInt(_ptr);
        for (var i = 1; i < numArgs; i++)
            localStack[first + i - 1] = args[i];
    }

    internal void PushFrame()
    {
        if (runTimeFunctionStackPtr >= 0)
        {
            if (runTimeFunctionStackPtr >= runTimePtrStack.Length)
                runTimePtrStack.Add(new());
            var frame = runTimePtrStack[runTimeFunctionStackPtr];
            (frame.ptr, frame.script, frame.localStack) = (_ptr, _script, localStack);
        }
        runTimeFunctionStackPtr++;
    }

    /// <summary>Leaves so many functions; leaving the first one ends the run.</summary>
    internal void Return(int levels)
    {
        runTimeFunctionStackPtr -= levels;
        if (runTimeFunctionStackPtr < 0)
        {
            shut();
            return;
        }
        var frame = runTimePtrStack[runTimeFunctionStackPtr];
        (_ptr, _script, localStack) = (frame.ptr, frame.script, frame.localStack);
    }

    /// <summary>Runs a block, and another one if a script's error comes out of the first; then the last one in any case.</summary>
    internal void Try(int slot, int block, int otherwise, int? last)
    {
        var depth = runTimeFunctionStackPtr;
        localStack[slot] = null;
        try
        {
            RunBlock(block, depth);
        }
        catch (Error error)
        {
            Return(runTimeFunctionStackPtr - depth);
            localStack[slot] = error;
            RunBlock(otherwise, depth);
        }
        if (last is { } final && runTimeFunctionStackPtr == depth)
            RunBlock(final, depth);
    }

    private void RunBlock(int target, int depth)
    {
        Call(target);
        while (sleepTimer < 1 && runTimeFunctionStackPtr > depth)
            Step();
    }

    private void EnterFrame(bool callAsFunction)
    {
        var size = Meta.getInt("stackSize");
        if (callAsFunction && runTimeFunctionStackPtr >= 0)
        {
            PushFrame();
            localStack = new(null, size);
            return;
        }
        runTimeFunctionStackPtr = 0;
        localStack.Length = System.Math.Max(localStack.Length, size);
    }

    private void MarkEntered()
    {
        if (Meta["dirtyList"] is not Array dirty)
            Meta["dirtyList"] = dirty = new();
        dirty[_ptr] = true;
    }
}

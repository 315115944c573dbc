using System.Runtime.ExceptionServices;

namespace as3.loomMVC.gs;

/// <summary>Calls and returns.</summary>
public partial class GSVirtualMachine
{
    // Far more than a script needs; one that calls itself for ever would use up the memory.
    private const int DeepestCall = 100_000;

    // The call stack; its frames are reused.
    private readonly Seq<GSFunctionState> _callStack = [];

    // The depth of the call stack: -1 while nothing runs, 0 in the first function of a run.
    private int _depth = -1;
    internal int Depth => _depth;

    /// <summary>Calls the function at an instruction synchronously and reports its errors; the interrupted run continues afterwards.</summary>
    public virtual object? inner_quickCall(int instruction)
    {
        if (!running)
            return reg;
        var (depth, run) = (_depth, _runNumber);
        Interrupt();
        _position = instruction;
        MarkEntered();
        try
        {
            RunAbove(depth, isRecorded: true);
        }
        catch (Exception failure)
        {
            var register = reg;
            try
            {
                if (failure is not Error error)
                    throw;
                Report(error);
            }
            finally
            {
                // A host command may have cleared the machine.
                if (_runNumber == run && _depth > depth)
                    Unwind(depth);
            }
            return register;
        }
        return LeaveReentrantCall(depth);
    }

    public virtual object? quickReboot(int instruction)
    {
        _position = instruction;
        tryOEFEfficientOptimized();
        return reg;
    }

    internal void Call(int target)
    {
        PushFrame();
        _position = target;
        MarkEntered();
    }

    /// <summary>Fills the parameters of the function that begins at the next instruction.</summary>
    internal void Pass(Seq<object?> args)
    {
        var first = stringPool.getInt(_position);
        for (var i = 1; i < numArgs; i++)
            localStack[first + i - 1] = args[i];
    }

    internal GSFunctionState PushFrame()
    {
        // Not a script error: a try statement that calls itself would catch it again and again.
        if (_depth >= DeepestCall)
            throw new InvalidOperationException($"More than {DeepestCall} calls inside each other: does a function call itself?");
        if (_depth >= _callStack.Length)
            _callStack.Add(new());
        var frame = _callStack[_depth++];
        frame.ptr = _position;
        frame.script = _script;
        frame.localStack = localStack;
        (frame.IsInterrupted, frame.Guard) = (false, null);
        return frame;
    }

    /// <summary>
    /// Returns from the given number of functions; leaving the first one ends the run. A re-entrant call never leaves the functions it interrupts.
    /// </summary>
    internal void Return(int levels)
    {
        while (--_depth >= 0)
        {
            var frame = _callStack[_depth];
            if (frame.IsInterrupted)
                ReturnTo(frame);
            else if (--levels > 0)
                continue;
            else
            {
                Restore(frame);
                if (frame.Guard is { } guard)
                    ContinueTry(guard);
            }
            return;
        }
        shut();
    }

    /// <summary>Runs a try block, its catch block if a script error is thrown, and its finally block in any case.</summary>
    internal void Try(int slot, int block, int catchBlock, int? finallyBlock)
    {
        localStack[slot] = null;
        CallGuarded(block, new(slot, catchBlock, finallyBlock));
    }

    private void CallGuarded(int block, Guard guard)
    {
        Call(block);
        _callStack[_depth - 1].Guard = guard;
    }

    // Runs in the function with the try statement, after one of its blocks has returned or failed.
    private void ContinueTry(Guard guard)
    {
        if (guard.Finally is { } finallyBlock)
            CallGuarded(finallyBlock, guard with { Catch = null, Finally = null });
        else if (guard.Failure is { } failure)
            ExceptionDispatchInfo.Throw(failure);
    }

    private void Catch(Error error, int depth)
    {
        var guard = _callStack[depth].Guard!;
        Unwind(depth);
        if (guard.Catch is not { } catchBlock)
        {
            ContinueTry(guard with { Failure = error });
            return;
        }
        localStack[guard.Slot] = error;
        CallGuarded(catchBlock, guard with { Catch = null });
    }

    // The frame of the innermost try statement that can still handle an error. A re-entrant call has only its own.
    private int? FindGuard(int top, int depth)
    {
        for (var at = top - 1; at > depth && !_callStack[at].IsInterrupted; at--)
            if (_callStack[at].Guard is { Catch: not null } or { Finally: not null })
                return at;
        return null;
    }

    // Returns to the function at the given depth and discards all calls above it.
    private void Unwind(int depth)
    {
        _depth = depth;
        Restore(_callStack[depth]);
    }

    private void Restore(GSFunctionState frame)
    {
        setScript(frame.script!);
        _position = frame.ptr;
        localStack = frame.localStack;
        if (frame.IsInterrupted)
            (frame.Run.Register, Run) = (reg, frame.Run);
    }

    private void MarkEntered()
    {
        if (Meta["dirtyList"] is not Array dirty)
            Meta["dirtyList"] = dirty = new();
        dirty[_position] = true;
    }
}

using System.Runtime.ExceptionServices;

namespace as3.loomMVC.gs;

/// <summary>Calls and returns.</summary>
public partial class GSVirtualMachine
{
    // The call stack; its frames are reused.
    private readonly Seq<GSFunctionState> _runTimePtrStack = [];

    // The depth of the call stack: -1 while nothing runs, 0 in the first function of a run.
    private int _runTimeFunctionStackPtr = -1;
    internal int Depth => _runTimeFunctionStackPtr;
    internal GSFunctionState? currentFunctionState;

    /// <summary>Calls the function at an instruction synchronously and reports its errors; the interrupted run continues afterwards.</summary>
    public virtual object? inner_quickCall(int ptr)
    {
        if (!running)
            return reg;
        var depth = _runTimeFunctionStackPtr;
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
            return _runTimePtrStack[depth].Run.Register;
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
        if (_runTimeFunctionStackPtr >= _runTimePtrStack.Length)
            _runTimePtrStack.Add(new());
        var frame = _runTimePtrStack[_runTimeFunctionStackPtr++];
        frame.ptr = _ptr;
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
        while (--_runTimeFunctionStackPtr >= 0)
        {
            var frame = _runTimePtrStack[_runTimeFunctionStackPtr];
            if (frame.IsInterrupted)
                ReturnTo(frame);
            else if (--levels > 0)
                continue;
            else
            {
                Restore(frame);
                if (frame.Guard is { } guard)
                    GoOn(guard);
            }
            return;
        }
        shut();
    }

    /// <summary>Runs a try block, its catch block if a script error is thrown, and its finally block in any case.</summary>
    internal void Try(int slot, int block, int otherwise, int? last)
    {
        localStack[slot] = null;
        CallGuarded(block, new(slot, otherwise, last));
    }

    private void CallGuarded(int block, Guard guard)
    {
        Call(block);
        _runTimePtrStack[_runTimeFunctionStackPtr - 1].Guard = guard;
    }

    // Runs in the function with the try statement, after one of its blocks has returned or failed.
    private void GoOn(Guard guard)
    {
        if (guard.Last is { } last)
            CallGuarded(last, guard with { Otherwise = null, Last = null });
        else if (guard.Failure is { } failure)
            ExceptionDispatchInfo.Throw(failure);
    }

    private void Catch(Error error, int depth)
    {
        var guard = _runTimePtrStack[depth].Guard!;
        Unwind(depth);
        if (guard.Otherwise is not { } otherwise)
        {
            GoOn(guard with { Failure = error });
            return;
        }
        localStack[guard.Slot] = error;
        CallGuarded(otherwise, guard with { Otherwise = null });
    }

    // The frame of the innermost try statement that can still handle an error. A re-entrant call has only its own.
    private int? FindGuard(int depth)
    {
        for (var at = _runTimeFunctionStackPtr - 1; at > depth && !_runTimePtrStack[at].IsInterrupted; at--)
            if (_runTimePtrStack[at].Guard is { Otherwise: not null } or { Last: not null })
                return at;
        return null;
    }

    // Returns to the function at the given depth and discards all calls above it.
    private void Unwind(int depth)
    {
        _runTimeFunctionStackPtr = depth;
        Restore(_runTimePtrStack[depth]);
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

using System.Runtime.ExceptionServices;

namespace as3.loomMVC.gs;

/// <summary>Ticks, sleep, pause and end.</summary>
public partial class GSVirtualMachine
{
    private const int Forever = 16777215;
    private const int RingLength = 20;

    // Each takes a piece of the program's own stack, and another one if it fails.
    private const int DeepestCallback = 100;

    /// <summary>Called when a machine without its own driver falls asleep or ends.</summary>
    public static MethodClosure? defaultDriverOnFunc;
    public static MethodClosure? defaultDriverOffFunc;

    public bool running;
    public bool paused;

    /// <summary>The machine runs while this is below 1; each tick decrements it.</summary>
    public int sleepTimer;

    internal MethodClosure? onFunction;
    internal MethodClosure? offFunction;
    private MethodClosure? _endCallback;
    private object? _endCallbackArgs = FlashCore.undefined;
    private int _sleepAfterPause;

    // Changes with each run, so that the loops of an earlier one stop.
    private int _runNumber;

    // The number of nested execution loops.
    private int _loops;

    // The same, for all machines.
    [ThreadStatic] private static int _running;

    // A ring buffer of the latest instructions, for error reports.
    private readonly int[] _latestInstructions = [.. Enumerable.Repeat(-1, RingLength)];
    private int _latestIndex = RingLength - 1;

    public virtual bool isPaused => paused;

    /// <summary>Whether one of its instructions is running right now.</summary>
    public bool isAtWork => _loops > 0;

    /// <summary>Runs one tick; throws errors to the caller.</summary>
    public virtual void OEFEfficientOptimized()
    {
        var run = _runNumber;
        if (sleepTimer <= 0)
            RunAbove(-1);
        if (_runNumber == run)
            sleepTimer--;
    }

    /// <summary>Runs one tick and reports script errors; the script then stays at the failed instruction, unless its host ends it.</summary>
    public virtual void tryOEFEfficientOptimized()
    {
        var run = _runNumber;
        if (sleepTimer <= 0)
            try
            {
                RunAbove(-1, isRecorded: true);
            }
            catch (Error error)
            {
                Report(error);
                return;
            }
        if (_runNumber == run)
            sleepTimer--;
    }

    /// <summary>The method that a driver calls once per tick.</summary>
    public virtual void OEFEfficientShell()
    {
        if (sleepTimer < 1)
            tryOEFEfficientOptimized();
        else
            sleepTimer--;
    }

    public virtual void pause()
    {
        if (paused)
            return;
        (paused, _sleepAfterPause, sleepTimer) = (true, sleepTimer, Forever);
    }

    /// <summary>Resumes a paused script. If its own host command calls this, the script continues after the command.</summary>
    public virtual void resume()
    {
        if (!running)
            return;
        if (WaitingBelow is { } waiting)
        {
            waiting.Run = waiting.Run with { IsPaused = false, IsResumed = true, SleepTimer = waiting.Run.SleepAfterPause, SleepAfterPause = 0 };
            return;
        }
        if (!paused)
            return;
        paused = false;
        sleepTimer = _sleepAfterPause;
        _sleepAfterPause = 0;
        if (_loops == 0)
            tryOEFEfficientOptimized();
    }

    /// <summary>Ends the run and calls the end callback.</summary>
    public virtual void shut(bool shutStack = false)
    {
        if (!running)
            return;
        LeaveFunctions();
        running = false;
        DriverOff();
        sleepTimer = Forever;
        // Another thread may have taken the name.
        if (parent?.subThreadVMs[id] == this)
            parent.removeChild(id);
        if (_endCallback is not { } callback)
            return;
        _endCallback = null;
        if (callback.Length == 0)
            callback.apply();
        else
            callback.call(null, [_endCallbackArgs]);
    }

    public virtual void setEndCallback(MethodClosure? callback, object? args = null) =>
        (_endCallback, _endCallbackArgs) = (callback, args);

    public virtual void runEndCallback() => _endCallback?.apply();

    /// <summary>Sets the functions that start and stop the ticks while this machine sleeps.</summary>
    public virtual void setProcessDrivers(MethodClosure? on, MethodClosure? off)
    {
        shut();
        (onFunction, offFunction) = on is not null && off is not null ? (on, off) : (null, null);
    }

    protected virtual void defaultDriverOn() => defaultDriverOnFunc?.call(null, [this]);

    protected virtual void defaultDriverOff() => defaultDriverOffFunc?.call(null, [this]);

    internal void Sleep(int ticks)
    {
        sleepTimer = ticks;
        if (onFunction is null)
            defaultDriverOn();
        else
            onFunction.apply();
    }

    internal void PauseOnce() => (paused, sleepTimer) = (true, 1);

    /// <summary>Runs until the call stack is back at the given depth, or the machine sleeps, pauses or ends.</summary>
    /// <param name="isRecorded">Whether to record the instructions for error reports.</param>
    internal void RunAbove(int depth, bool isRecorded = false)
    {
        if (_running >= DeepestCallback)
            throw new InvalidOperationException($"More than {DeepestCallback} scripts run inside each other: does one start itself?");
        var run = _runNumber;
        var asleepBefore = _asleep;
        _asleep = null;
        _loops++;
        _running++;
        try
        {
            while (sleepTimer < 1 && _depth > depth && _runNumber == run)
            {
                if (isRecorded)
                {
                    _latestIndex = (_latestIndex + 1) % RingLength;
                    _latestInstructions[_latestIndex] = _position;
                }
                StepGuarded(depth);
                if (_asleep is not null)
                    ResumeSleeping();
            }
        }
        finally
        {
            _running--;
            if (_runNumber == run)
            {
                _loops--;
                _asleep = asleepBefore;
            }
        }
    }

    /// <summary>Runs the next instruction; an error goes to the innermost try statement above the given depth.</summary>
    internal void StepGuarded(int depth)
    {
        var (run, top) = (_runNumber, _depth);
        try
        {
            Step();
        }
        // At this point, a callback that has failed is still on the call stack.
        catch (Error error) when (_runNumber == run && FindGuard(System.Math.Min(top, _depth), depth) is { } at)
        {
            Catch(error, at);
        }
    }

    /// <summary>Runs the next instruction. Its operands are prepared, except for the values of variables.</summary>
    internal virtual void Step()
    {
        var at = _position;
        numArgs = argLengthList[at];
        var handler = optimizedCommandList[at];
        _position = at + 1;
        var operand = argsList[at];
        if (numArgs > 0 && typesList[at] is Seq<int> fill)
            if (numArgs == 1)
                operand = localStack[fill[0]];
            else
                for (var i = 1; i < fill[0]; i += 2)
                    ((Seq<object?>)operand!)[fill[i]] = localStack[fill[i + 1]];
        if (handler is Instruction instruction)
            instruction.Run(operand);
        else if (numArgs == 0)
            handler!.apply();
        else
            handler!.call(null, [operand]);
    }

    private void DriverOff()
    {
        if (offFunction is null)
            defaultDriverOff();
        else
            offFunction.apply();
    }

    private void NewRun()
    {
        _runNumber++;
        _loops = 0;
        _asleep = null;
        FormulaStack.Clear();
    }

    // Unwinds the call stack to the first function of the run.
    private void LeaveFunctions()
    {
        if (_depth > 0)
        {
            setScript(_callStack[0].script!);
            localStack = _callStack[0].localStack;
        }
        _depth = -1;
        _callStack.Clear();
        _asleep = null;
    }

    private void Report(Error error)
    {
        // A host command may have cleared the machine before it failed.
        if (_script is not null)
            LMVCRLogDebugger.LogError(Report());
        if (cpu is { EndsWithErrors: true })
            ExceptionDispatchInfo.Throw(error);
        LMVCRLogDebugger.fatalError(error);
    }

    private string Report()
    {
        const int Longest = 800;
        var crc = Meta.ContainsKey("sourceCRC") ? Meta.getInt("sourceCRC") : -1;
        var text = new StringBuilder($"{id}/{Meta.getString("name")}#{crc}#");
        for (var i = 1; i <= RingLength; i++)
            text.Append('#').Append(_latestInstructions[(_latestIndex + i) % RingLength]);
        text.Append("||");
        var size = Meta.getInt("stackSize");
        foreach (var value in size > 0 ? localStack.Take(size) : localStack)
            text.Append(Short(value).Replace(',', '，')).Append(',');
        return text.Length > Longest ? text.ToString(0, Longest) + ".." : text.ToString();
    }

    private static string Short(object? value)
    {
        const int Longest = 12;
        if (value is not (string or bool or int or uint or double))
            // Dates and characters have no truth value.
            return value is null ? "null"
                : value is DateTime or char || WideCast.ToBoolean(value) ? "[" + FlashCore.getQualifiedClassName(value)
                : TextForm.Of(value);
        var text = (value is string ? "\"" : "") + TextForm.Of(value);
        return text.Length > Longest ? text[..Longest] : text;
    }
}

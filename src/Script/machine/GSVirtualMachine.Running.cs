namespace as3.loomMVC.gs;

/// <summary>Ticks, sleep, pause and end.</summary>
public partial class GSVirtualMachine
{
    private const int Forever = 16777215;
    private const int RingLength = 20;

    /// <summary>Called with a machine that falls asleep, or ends, and has no driver of its own.</summary>
    public static MethodClosure? defaultDriverOnFunc;
    public static MethodClosure? defaultDriverOffFunc;

    public bool running;
    public bool paused;

    /// <summary>The machine runs while this is below 1; a tick lowers it.</summary>
    public int sleepTimer;

    internal MethodClosure? onFunction;
    internal MethodClosure? offFunction;
    private MethodClosure? endCallback;
    private object? endCallbackArgs = FlashCore.undefined;
    private int saveSleepTimer;

    // The instructions that ran last, for error reports.
    private readonly int[] debugLoopArray = [.. Enumerable.Repeat(-1, RingLength)];
    private int debugLoopCurrentPtr = RingLength - 1;

    public virtual bool isPaused => paused;

    /// <summary>One tick; errors reach the caller.</summary>
    public virtual void OEFEfficientOptimized()
    {
        if (sleepTimer <= 0)
            while (sleepTimer < 1)
                Step();
        sleepTimer--;
    }

    /// <summary>One tick that reports a script's errors; the script then stays where it failed.</summary>
    public virtual void tryOEFEfficientOptimized()
    {
        if (sleepTimer <= 0)
            try
            {
                while (sleepTimer < 1)
                {
                    debugLoopCurrentPtr = (debugLoopCurrentPtr + 1) % RingLength;
                    debugLoopArray[debugLoopCurrentPtr] = _ptr;
                    Step();
                }
            }
            catch (Error error)
            {
                LMVCRLogDebugger.LogError(Report());
                LMVCRLogDebugger.fatalError(error);
                return;
            }
        sleepTimer--;
    }

    /// <summary>What a driver calls once a tick.</summary>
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
        (paused, saveSleepTimer, sleepTimer) = (true, sleepTimer, Forever);
    }

    public virtual void resume()
    {
        if (!running || !paused)
            return;
        (paused, sleepTimer, saveSleepTimer) = (false, saveSleepTimer, 0);
        tryOEFEfficientOptimized();
    }

    /// <summary>Ends the run and tells whoever waits for it.</summary>
    public virtual void shut(bool shutStack = false)
    {
        if (!running)
            return;
        currentFunctionState = null;
        runTimeFunctionStackPtr = -1;
        runTimePtrStack.Clear();
        running = false;
        DriverOff();
        sleepTimer = Forever;
        parent?.removeChild(id);
        if (endCallback is not { } callback)
            return;
        endCallback = null;
        if (callback.Length == 0)
            callback.apply();
        else
            callback.call(null, [endCallbackArgs]);
    }

    public virtual void setEndCallback(MethodClosure? vmEndCallback, object? endCallbackArgs = null) =>
        (endCallback, this.endCallbackArgs) = (vmEndCallback, endCallbackArgs);

    public virtual void runEndCallback() => endCallback?.apply();

    /// <summary>Functions that start and stop the ticks while this machine sleeps.</summary>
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

    /// <summary>Runs the next instruction. Its operands lie ready; only those that are variables are filled in.</summary>
    internal void Step()
    {
        var at = _ptr;
        numArgs = argLengthList[at];
        var handler = optimizedCommandList[at];
        _ptr = at + 1;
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

    private string Report()
    {
        const int Longest = 800;
        var crc = Meta.ContainsKey("sourceCRC") ? Meta.getInt("sourceCRC") : -1;
        var text = new StringBuilder($"{id}/{Meta.getString("name")}#{crc}#");
        for (var i = 1; i <= RingLength; i++)
            text.Append('#').Append(debugLoopArray[(debugLoopCurrentPtr + i) % RingLength]);
        text.Append("||");
        if (Meta.getInt("stackSize") is > 0 and var size && size < localStack.Length)
            localStack.Length = size;
        foreach (var value in localStack)
            text.Append(Short(value).Replace(',', '，')).Append(',');
        return text.Length > Longest ? text.ToString(0, Longest) + ".." : text.ToString();
    }

    private static string Short(object? value)
    {
        const int Longest = 12;
        if (value is not (string or bool or int or uint or double))
            return value is null ? "null" : WideCast.ToBoolean(value) ? "[" + value.GetType().Name : TextForm.Of(value);
        var text = (value is string ? "\"" : "") + TextForm.Of(value);
        return text.Length > Longest ? text[..Longest] : text;
    }
}

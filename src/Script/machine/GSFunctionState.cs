namespace as3.loomMVC.gs;

/// <summary>Where a function returns to. A function that was called from outside also keeps all else of what it interrupts.</summary>
public class GSFunctionState : AirObject
{
    public Seq<object?>? script;
    public int ptr;
    public Seq<object?> localStack = [];

    // Others may read these; the machine doesn't use them.
    public object? thisObj = FlashCore.undefined;
    public int startPtr;
    public int sleepTime;
    public int passedArgsNum;

    internal bool IsInterrupted;

    /// <summary>What it interrupts; then, as its register, what the function has given.</summary>
    internal RunState Run;
}

/// <summary>What a run remembers besides its place.</summary>
internal record struct RunState(
    object? Register, object? ThisObject, int OperandCount, bool JudgeFail, bool IsPaused, int SleepTimer, int SleepAfterPause)
{
    /// <summary>Somebody has let it go on while it was interrupted.</summary>
    public bool IsResumed;
}

namespace as3.loomMVC.gs;

/// <summary>Where a function returns to. A call from outside also keeps the rest of the state that it interrupts.</summary>
public class GSFunctionState : AirObject
{
    public Seq<object?>? script;
    public int ptr;
    public Seq<object?> localStack = [];

    // Kept for existing readers; the machine doesn't use them.
    public object? thisObj = FlashCore.undefined;
    public int startPtr;
    public int sleepTime;
    public int passedArgsNum;

    internal bool IsInterrupted;

    /// <summary>The interrupted state; after the call its register holds the function's result.</summary>
    internal RunState Run;

    /// <summary>What follows the protected block that the function is in, or none.</summary>
    internal Guard? Guard;
}

/// <summary>What a run remembers besides its place.</summary>
internal record struct RunState(
    object? Register, object? ThisObject, int OperandCount, bool JudgeFail, bool IsPaused, int SleepTimer, int SleepAfterPause)
{
    /// <summary>Whether it was resumed while it was interrupted.</summary>
    public bool IsResumed;
}

/// <summary>What follows a protected block: one for its error, which gets a variable, and a last one in any case.</summary>
internal record Guard(int Slot, int? Otherwise, int? Last)
{
    /// <summary>An error that is thrown again after the last block.</summary>
    public Error? Failure;
}

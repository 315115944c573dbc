namespace as3.loomMVC.gs;

/// <summary>A frame of the call stack: where a function returns to. A re-entrant call also saves the rest of the interrupted state.</summary>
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

    /// <summary>The handlers of the try block that was called from this frame, or null.</summary>
    internal Guard? Guard;
}

/// <summary>The state of a run besides its position.</summary>
internal record struct RunState(
    object? Register, object? ThisObject, int OperandCount, bool JudgeFail, bool IsPaused, int SleepTimer, int SleepAfterPause)
{
    /// <summary>Whether it was resumed while it was interrupted.</summary>
    public bool IsResumed;
}

/// <summary>The handlers of a try block: the slot of the error's variable, the catch block and the finally block.</summary>
internal record Guard(int Slot, int? Catch, int? Finally)
{
    /// <summary>An error to rethrow after the finally block.</summary>
    public Error? Failure;
}

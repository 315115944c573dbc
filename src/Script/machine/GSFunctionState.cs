namespace as3.loomMVC.gs;

/// <summary>Where a function returns to. A function that was called from outside also keeps all else of what it interrupts.</summary>
public class GSFunctionState : AirObject
{
    public object? thisObj = FlashCore.undefined;
    public Seq<object?>? script;
    public int startPtr;
    public int ptr;
    public int sleepTime;
    public Seq<object?> localStack = [];
    public int passedArgsNum;

    internal bool IsInterrupted;
    internal bool IsPaused;
    internal bool IsResumed;
    internal bool JudgeFail;
    internal int SleepAfterPause;
    internal object? Register;
}

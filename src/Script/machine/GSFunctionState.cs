namespace as3.loomMVC.gs;

/// <summary>Where a function returns to.</summary>
public class GSFunctionState : AirObject
{
    public object? thisObj = FlashCore.undefined;
    public Seq<object?>? script;
    public int startPtr;
    public int ptr;
    public int sleepTime;
    public Seq<object?> localStack = [];
    public int passedArgsNum;
}

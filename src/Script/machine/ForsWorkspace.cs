namespace as3.loomMVC.gs;

/// <summary>The state of a loop over keys; the keys are a snapshot from its start.</summary>
public class ForsWorkspace(int keySymbol, Array keys, int ptr) : AirObject
{
    public int Length = keys.Length;
    public Array keys = keys;
    public int ptr = ptr;
    public int keyPtr;
    public int keySymbol = keySymbol;
}

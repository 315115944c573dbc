namespace as3.loomMVC.gs;

/// <summary>How far a loop over keys has come; the keys are those of its start.</summary>
public class ForsWorkspace(int keySymbol, Array keys, int ptr) : AirObject
{
    public int Length = keys.Length;
    public Array keys = keys;
    public int ptr = ptr;
    public int keyPtr;
    public int keySymbol = keySymbol;
}

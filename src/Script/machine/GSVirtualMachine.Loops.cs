namespace as3.loomMVC.gs;

/// <summary>What branches and loops over keys remember.</summary>
public partial class GSVirtualMachine
{
    /// <summary>Whether the tests of the running chain of branches have all failed so far.</summary>
    internal bool JudgeFail;

    // Records of finished loops, for the next ones.
    private readonly Stack<ForsWorkspace> ForsWorkspaces = [];

    internal readonly Stack<object?> FormulaStack = [];

    internal void StartFors(int keySlot, int workspaceSlot, Array keys)
    {
        if (ForsWorkspaces.TryPop(out var workspace))
        {
            workspace.keySymbol = keySlot;
            workspace.keys = keys;
            workspace.Length = keys.Length;
            workspace.ptr = _ptr;
            workspace.keyPtr = 0;
        }
        else
            workspace = new(keySlot, keys, _ptr);
        localStack[keySlot] = keys[0];
        localStack[workspaceSlot] = workspace;
    }

    /// <summary>Moves a loop to its next key; false when there is none.</summary>
    internal bool NextFors(int workspaceSlot)
    {
        var workspace = (ForsWorkspace)localStack[workspaceSlot]!;
        workspace.keyPtr++;
        localStack[workspace.keySymbol] = workspace.keys.getObject(workspace.keyPtr);
        if (workspace.keyPtr < workspace.Length)
            return true;
        ForsWorkspaces.Push(workspace);
        return false;
    }
}

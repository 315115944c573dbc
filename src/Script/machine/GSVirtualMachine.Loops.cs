namespace as3.loomMVC.gs;

/// <summary>The state of branches and of loops over keys.</summary>
public partial class GSVirtualMachine
{
    /// <summary>Whether all conditions of the current if-else chain have failed up to now.</summary>
    internal bool JudgeFail;

    internal readonly Stack<object?> FormulaStack = [];

    internal void StartFors(int keySlot, int workspaceSlot, Array keys)
    {
        localStack[keySlot] = keys[0];
        localStack[workspaceSlot] = new ForsWorkspace(keySlot, keys, _position);
    }

    /// <summary>Advances a loop to its next key; returns false if there is none.</summary>
    internal bool NextFors(int workspaceSlot)
    {
        // A function that calls itself shares its variables with that call, which may have ended this loop.
        if (localStack[workspaceSlot] is not ForsWorkspace workspace)
            return false;
        workspace.keyPtr++;
        localStack[workspace.keySymbol] = workspace.keys.getObject(workspace.keyPtr);
        if (workspace.keyPtr < workspace.Length)
            return true;
        localStack[workspaceSlot] = null;
        return false;
    }
}

namespace as3.loomMVC.gs;

/// <summary>How a text becomes a script.</summary>
public class GSAssemblerOptions(bool keepSourceCode, bool usePrivateStack) : AirObject
{
    public bool keepSourceCode = keepSourceCode;

    /// <summary>Each function gets variables of its own; only some machines can run such a script.</summary>
    public bool usePrivateStack = usePrivateStack;

    /// <summary>A machine whose variables the new script goes on using.</summary>
    public GSVirtualMachine? keepMemoryForVM;

    /// <summary>Changes nothing: scripts are always made as short as they can be.</summary>
    public bool optimize = true;
    public bool joinSameArgs = true;

    /// <summary>Notes which operands hold values after a run, so that they can be released.</summary>
    public bool keepQuotePositions;
    public bool echoOn;

    /// <summary>Changes nothing.</summary>
    public int checkDangerousInjection = 1;
}

namespace as3.loomMVC.gs;

/// <summary>Options for assembling a script.</summary>
public class GSAssemblerOptions(bool keepSourceCode, bool usePrivateStack) : AirObject
{
    public bool keepSourceCode = keepSourceCode;

    /// <summary>Each function gets its own variables; only some machines can run such a script.</summary>
    public bool usePrivateStack = usePrivateStack;

    /// <summary>A machine whose variables the new script continues to use.</summary>
    public GSVirtualMachine? keepMemoryForVM;

    /// <summary>Has no effect: scripts are always optimised.</summary>
    public bool optimize = true;
    public bool joinSameArgs = true;

    /// <summary>Records which operands hold values after a run, so that they can be released.</summary>
    public bool keepQuotePositions;
    public bool echoOn;

    /// <summary>Has no effect.</summary>
    public int checkDangerousInjection = 1;
}

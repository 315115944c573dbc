using as3.loomMVC.gs;

/// <summary>Lends machines to runs of logic, and assembles their scripts.</summary>
public class LogicManager : ManagerBase
{
    public GSAssemblerLite asm = new();
    public GSAssemblerOptions asmOptions = new(false, false);

    private readonly Stack<GSVirtualMachine> vmPool = [];
    private readonly Stack<GSVirtualMachineTheDebugger> debuggerVMPool = [];
    private readonly List<LogicContext> runs = [];

    public override void InitParams()
    {
        base.InitParams();
        LogicBase.logicManager = this;
    }

    /// <summary>What runs belongs to the scene and ends with it; nobody waits for it any more.</summary>
    public override void Clear()
    {
        foreach (var run in runs.ToArray())
            run.destory();
        while (vmPool.TryPop(out var vm))
            vm.destroy();
        LogicBase.logicManager = null;
        base.Clear();
    }

    /// <summary>A machine that does nothing else; for debugging one that writes down what it does.</summary>
    public GSVirtualMachine CreateVM(LogicCpu? newCpu, bool debug)
    {
        GSVirtualMachine vm = debug
            ? debuggerVMPool.TryPop(out var tracing) ? tracing : new GSVirtualMachineTheDebugger(id: "main")
            : vmPool.TryPop(out var idle) ? idle : new GSVirtualMachine(id: "main");
        vm.setCpu(newCpu ?? new LogicCpu());
        return vm;
    }

    public LogicContext CreateContext(LogicCpu? newCpu, bool debug) => new(this, CreateVM(newCpu, debug));

    /// <summary>Takes a machine back, whatever it was doing, and forgets what it knew.</summary>
    public void RecycleDEZE(GSVirtualMachine vm)
    {
        vm.setEndCallback(null);
        vm.clear();
        if (vm is GSVirtualMachineTheDebugger tracing)
            debuggerVMPool.Push(tracing);
        else
            vmPool.Push(vm);
    }

    internal void Begun(LogicContext run) => runs.Add(run);

    internal void Ended(LogicContext run) => runs.Remove(run);
}

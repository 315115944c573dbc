using as3.loomMVC.gs;

/// <summary>Keeps the pools of virtual machines for logic, and the assembler for its scripts.</summary>
public class LogicManager : ManagerBase
{
    public GSAssemblerLite asm = new();
    public GSAssemblerOptions asmOptions = new(false, false);

    private readonly Stack<GSVirtualMachine> _vmPool = [];
    private readonly Stack<GSVirtualMachineTheDebugger> _debuggerVMPool = [];
    private readonly List<LogicContext> _runs = [];

    public override void InitParams()
    {
        base.InitParams();
        LogicBase.logicManager = this;
    }

    /// <summary>Ends all runs, since they belong to the scene.</summary>
    public override void Clear()
    {
        foreach (var run in _runs.ToArray())
            run.destory();
        while (_vmPool.TryPop(out var vm))
            vm.destroy();
        LogicBase.logicManager = null;
        base.Clear();
    }

    /// <summary>A virtual machine from the pool; for debugging, one that records its steps.</summary>
    public GSVirtualMachine CreateVM(LogicCpu? newCpu, bool debug)
    {
        GSVirtualMachine vm = debug
            ? _debuggerVMPool.TryPop(out var tracing) ? tracing : new GSVirtualMachineTheDebugger(id: "main")
            : _vmPool.TryPop(out var idle) ? idle : new GSVirtualMachine(id: "main");
        vm.setCpu(newCpu ?? new LogicCpu());
        return vm;
    }

    public LogicContext CreateContext(LogicCpu? newCpu, bool debug) => new(this, CreateVM(newCpu, debug));

    /// <summary>Stops a machine, clears its memory and returns it to its pool.</summary>
    public void RecycleDEZE(GSVirtualMachine vm)
    {
        vm.setEndCallback(null);
        vm.clear();
        if (vm is GSVirtualMachineTheDebugger tracing)
            _debuggerVMPool.Push(tracing);
        else
            _vmPool.Push(vm);
    }

    internal void Begun(LogicContext run) => _runs.Add(run);

    internal void Ended(LogicContext run) => _runs.Remove(run);
}

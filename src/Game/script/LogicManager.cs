using as3;
using as3.loomMVC.gs;

/// <summary>Lends machines to runs of logic, and assembles their scripts.</summary>
public class LogicManager : ManagerBase
{
    public GSAssemblerLite asm = new();
    public GSAssemblerOptions asmOptions = new(false, false);

    private readonly Stack<GSVirtualMachine> vmPool = [];
    private readonly Stack<GSVirtualMachineTheDebugger> debuggerVMPool = [];

    public override void InitParams()
    {
        base.InitParams();
        LogicBase.logicManager = this;
    }

    public override void Clear()
    {
        while (vmPool.TryPop(out var vm))
            vm.destroy();
        LogicBase.logicManager = null;
        base.Clear();
    }

    /// <summary>A machine that does nothing else; for debugging one that writes down what it does.</summary>
    public GSVirtualMachine CreateVM(LogicCpu? newCpu, bool debug)
    {
        GSVirtualMachine vm = debug
            ? debuggerVMPool.TryPop(out var tracing) ? tracing : Driven(new GSVirtualMachineTheDebugger(id: "main"))
            : vmPool.TryPop(out var idle) ? idle : Driven(new GSVirtualMachine(id: "main"));
        vm.setCpu(newCpu ?? new LogicCpu());
        return vm;
    }

    public LogicContext CreateContext(LogicCpu? newCpu, bool debug) => new(this, CreateVM(newCpu, debug));

    public void RecycleDEZE(GSVirtualMachine vm)
    {
        vm.setEndCallback(null);
        // One that was left in the middle would go on for its next user.
        vm.shut();
        if (vm is GSVirtualMachineTheDebugger tracing)
            debuggerVMPool.Push(tracing);
        else
            vmPool.Push(vm);
    }

    // A script that sleeps wakes with the game's steps.
    private static T Driven<T>(T vm) where T : GSVirtualMachine
    {
        Action step = vm.OEFEfficientShell;
        vm.setProcessDrivers(new ActionClosure0(vm, () => OEF.Instance.Add(vm, step)), new ActionClosure0(vm, () => OEF.Instance.Remove(vm)));
        return vm;
    }
}

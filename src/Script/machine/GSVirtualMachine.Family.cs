namespace as3.loomMVC.gs;

/// <summary>Sub-threads, script inheritance, reset and destruction.</summary>
public partial class GSVirtualMachine
{
    public GSVirtualMachine? parent;

    /// <summary>The machines of the sub-threads, by name.</summary>
    public AS3DynamicObject subThreadVMs = new();

    private int _nextThreadId;
    private GSVirtualMachine? _parentScriptMachine;

    public GSVirtualMachine root => parent?.root ?? this;

    /// <summary>Runs another part of the script on a new machine, with shared or with separate variables.</summary>
    public virtual object? subThread(int start, string? name = null, bool useSameMemory = true)
    {
        if (string.IsNullOrEmpty(name))
            name = $"{id}_{_nextThreadId++}";
        var thread = new GSVirtualMachine(cpu, this, false, name, useSameMemory ? localStack : null);
        subThreadVMs[name] = thread;
        return thread.runScript(_script, start, thisObj, false, null);
    }

    public virtual void removeChild(string name) => subThreadVMs.Remove(name);

    public virtual void shutTree()
    {
        shut(true);
        foreach (var thread in subThreadVMs.Values.ToList())
            ((GSVirtualMachine)thread!).shutTree();
        subThreadVMs = new();
    }

    /// <summary>Makes a script inherit from another one, whose functions it can then call.</summary>
    public virtual void extendFromScript(Seq<object?> superScript, Seq<object?>? childScript = null)
    {
        childScript ??= _script!;
        optimizeScript(childScript);
        optimizeScript(superScript);
        GSInhertanceUtils.getInstance().setRuntimeInhertance(childScript, superScript);
    }

    /// <summary>Resets the machine for another script; keeps its instruction set and drivers.</summary>
    public virtual void clear(bool clearStack = true)
    {
        shutTree();
        _parentScriptMachine?.clear();
        NewRun();
        reg = null;
        thisObj = FlashCore.undefined;
        localStack.Length = 0;
        _pendingVariables = null;
        sleepTimer = 0;
        paused = false;
        parent = null;
        Unload();
        _depth = -1;
        _position = 1;
        running = false;
    }

    /// <summary>Releases everything; the machine can't be used again.</summary>
    public virtual void destroy()
    {
        cpu?.destroy();
        if (currentVM == this)
            currentVM = null;
        _pendingVariables = null;
        cpu = null;
        pause();
        DriverOff();
        running = false;
        if (_script is not null)
            Meta["vm"] = null;
        Unload();
        commandSet = null;
        onFunction = null;
        offFunction = null;
        _endCallback = null;
        _endCallbackArgs = null;
        destroied = true;
    }

    public virtual void setCpu(GSCpu newCpu)
    {
        cpu?.destroy();
        cpu = newCpu;
        newCpu.setVM(this);
    }

    public virtual GSCpu? getCpu() => cpu;

    /// <summary>Executes a host command. Drops the result if the command has started another run or cleared the machine.</summary>
    internal void Command(Seq<object?> args)
    {
        var run = _runNumber;
        var answer = cpu!.exec(args, numArgs);
        if (_runNumber == run)
            reg = answer;
    }

    public virtual void setScriptName(object? id) => Meta["scriptName"] = id;

    internal object? CallSuper(object entry, Array? args)
    {
        _parentScriptMachine ??= new(id: id + "_super");
        // A pooled machine is cleared after each run, and gets a new CPU for the next.
        (_parentScriptMachine.parent, _parentScriptMachine.cpu) = (this, cpu);
        // A nested call leaves the outer one as it is. Otherwise a new run begins, since a failed one stays at its error.
        return _parentScriptMachine.runScript((Seq<object?>?)Meta.getObject("super"), entry, thisObj, _parentScriptMachine.isAtWork, args);
    }

    private void Unload()
    {
        _script = null;
        optimizedCommandList = [];
        typesList = [];
        argLengthList = [];
        argsList = [];
    }
}

using as3;
using as3.loomMVC.gs;

/// <summary>The context that all logic of a run shares: the latest result, parameters, virtual machines and callbacks.</summary>
public partial class LogicContext
{
    private readonly LogicManager? _logicManager;
    private readonly AS3DynamicObject? _variables;
    private readonly Stack<(LogicContainer Container, object?[] Parameters)> _states = [];
    private readonly Stack<GSVirtualMachine> _machines = [];

    /// <summary>The latest result.</summary>
    public object? reg;
    public object?[] paramArr = [];
    public bool isDebug;
    public Enum_DebugMode debugMode;
    public bool destroied;

    /// <summary>Whether the run continues after the call that started it.</summary>
    public bool asyn;
    public Action<object?, object?>? OnEnd;
    public Action<object?, object?, bool>? OnCancel;
    public Action<object?, Exception>? OnError;
    public LogicBase? currentLogic;

    // The logic that started the run; set once only scripts are left to finish.
    private LogicBase? _root;
    private bool _isOver;

    // What steps have stored while no script was running: an idle machine shows it only to its next script.
    private readonly Dictionary<string, object?> _stored = [];

    public LogicContext(LogicManager? logicManager, GSVirtualMachine? machine)
    {
        _logicManager = logicManager;
        logicManager?.Begun(this);
        if (machine is null)
        {
            _variables = FlashCore.createObject("$true", true, "$false", false, "$null", null);
            return;
        }
        PushDEZE(machine);
        if (machine.getCpu() is LogicCpu cpu)
            cpu.context = this;
    }

    /// <summary>The active virtual machine, which holds the run's variables.</summary>
    public GSVirtualMachine? deze => _machines.TryPeek(out var top) ? top : null;

    // The machine with the variables: that of the script at work, otherwise the run's own. Scripts of other steps may be asleep on the active one.
    private GSVirtualMachine? Memory => _machines.FirstOrDefault(vm => vm.isAtWork) ?? _machines.LastOrDefault();

    /// <summary>Pauses the active machine and activates another one.</summary>
    public void PushDEZE(GSVirtualMachine machine)
    {
        deze?.pause();
        _machines.Push(machine);
    }

    /// <summary>Removes the active machine; the previous one resumes with its result.</summary>
    public GSVirtualMachine PopVM(object? regValue)
    {
        var ended = _machines.Pop();
        if (deze is { } next)
        {
            next.setReg(regValue);
            Resume(next);
        }
        _logicManager?.RecycleDEZE(ended);
        return ended;
    }

    /// <summary>Evaluates the parameters of the next logic, while "$param0" in them still refers to the present ones.</summary>
    public void SetParam(object? newReg, string[] parameters, bool rawString)
    {
        var values = new object?[parameters.Length];
        for (var i = 0; i < values.Length; i++)
        {
            var kept = reg;
            values[i] = rawString ? parameters[i] : Eval(parameters[i], "object");
            reg = kept;
        }
        (reg, paramArr) = (newReg, values);
    }

    public void PushState(LogicContainer container) => _states.Push((container, paramArr));

    public void PopState() => paramArr = _states.Pop().Parameters;

    public void SetLocal(string returnTo, object? value)
    {
        if (Memory is not { } vm)
        {
            _variables![returnTo] = value;
            return;
        }
        vm.setMem(returnTo, value);
        if (!vm.running)
            _stored[returnTo] = value;
    }

    public void SetMem(string key, object? value) => deze?.setMem(key, value);

    public object? GetMem(string key) => deze?.getMem(key);

    public void Echo(string text) => Log.Info(text);

    public void SetCallbacks(Action<object?, object?>? onEnd, Action<object?, object?, bool>? onCancel, Action<object?, Exception>? onError) =>
        (OnEnd, OnCancel, OnError) = (onEnd, onCancel, onError);

    /// <summary>Ends the run, once, and calls back.</summary>
    public object? onEndShell(LogicBase fromLogic, object? result)
    {
        if (_isOver)
            return reg;
        var onEnd = OnEnd;
        _isOver = true;
        try
        {
            if (onEnd is not null)
            {
                reg = result;
                onEnd(fromLogic, result);
            }
        }
        catch (Exception failure)
        {
            // The callback's failure, which must not reach what ended the run.
            if (OnError is null)
                Log.Error(failure.ToString());
            else
                OnError(fromLogic, failure);
        }
        finally
        {
            destory();
        }
        return reg;
    }

    /// <summary>Ends the run with a failure, once; without a callback the failure is logged.</summary>
    public object? OnErrorShell(LogicBase logic, Exception e)
    {
        if (_isOver)
        {
            Log.Error(e.ToString());
            return reg;
        }
        var onError = OnError;
        _isOver = true;
        try
        {
            if (onError is null)
            {
                // Another run of the same logic may have begun since.
                var latest = logic.context;
                logic.context = this;
                logic.OnErrorDefault(e);
                logic.context = latest;
            }
            else
                onError(logic, e);
        }
        finally
        {
            destory();
        }
        return reg;
    }

    /// <summary>Returns all machines to their pools. Scripts that still wait end, since their scene may be ending, too.</summary>
    public void destory()
    {
        _isOver = true;
        (OnEnd, OnError) = (null, null);
        while (_machines.TryPop(out var machine))
            _logicManager?.RecycleDEZE(machine);
        destroied = true;
        _logicManager?.Ended(this);
    }
}

using as3;
using as3.loomMVC.gs;

/// <summary>Asynchronous scripts, which outlast the call that started the run. The run ends with the last one.</summary>
public partial class LogicContext
{
    /// <summary>Runs a script on the active virtual machine, or on a new one while that is busy; the busy script then waits for the result.</summary>
    internal object? RunScript(Seq<object?> script, string label, LogicCpu? cpu = null, as3.Array? arguments = null)
    {
        if (cpu is null && deze is { running: false } free)
        {
            _stored.Clear();
            return free.runScript(script, label, this, true, arguments);
        }
        var vm = _logicManager!.CreateVM(cpu ?? new R.MapEvent.MapEventLogicCpu(), isDebug);
        ((LogicCpu)vm.getCpu()!).context = this;
        PushDEZE(vm);
        object? result;
        var hasFailed = true;
        try
        {
            result = vm.runScript(script, label, this, true, arguments);
            hasFailed = false;
        }
        finally
        {
            if (hasFailed && !_isOver)
                PopVM(null);
        }
        if (_isOver)
            return result;
        if (vm.running)
            vm.setEndCallback(new ActionClosure0(this, () => GoOnBelow(vm)));
        else
            PopVM(result);
        return result;
    }

    /// <summary>Ends the run that a piece of logic began, or leaves it open until its scripts have ended.</summary>
    internal void EndOrWait(LogicBase logic, object? result)
    {
        if (_isOver)
            return;
        if (!asyn && !_machines.Any(vm => vm.running))
        {
            onEndShell(logic, result);
            return;
        }
        asyn = true;
        _root = logic;
        if (_machines.Last() is { running: true } first)
            first.setEndCallback(new ActionClosure0(this, () => onEndShell(logic, first.getReg())));
    }

    /// <summary>Resumes a waiting script; an exception in it ends the run.</summary>
    internal void Resume(GSVirtualMachine vm)
    {
        try
        {
            vm.resume();
        }
        catch (Exception failure)
        {
            Fail(failure);
        }
    }

    // Only a script can report the line that failed.
    internal void Fail(Exception failure) => OnErrorShell(_root as LogicScript ?? currentLogic!, failure);

    private void GoOnBelow(GSVirtualMachine ended)
    {
        if (_isOver || deze != ended)
            return;
        var result = ended.getReg();
        do
            PopVM(result);
        while (_machines.Count > 1 && deze is { running: false });
        if (!_isOver && _root is { } logic && !_machines.Any(vm => vm.running))
            onEndShell(logic, result);
    }
}

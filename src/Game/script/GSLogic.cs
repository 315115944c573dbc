using as3;
using as3.loomMVC.gs;

/// <summary>Runs a script of its record on a machine of its own; if it takes longer, the run's own machine waits.</summary>
public class GSLogic(ExecuteScriptLogicCA record) : LogicBase(record)
{
    private readonly string scriptString = record.script;
    private Seq<object?>? script;
    private GSVirtualMachine? deze;

    public override object? ExecuteInner(LogicContext ws, string[] paramStringArr)
    {
        base.ExecuteInner(ws, paramStringArr);
        script ??= logicManager!.asm.assemble(scriptString, logicManager.asmOptions, ca.id.ToString());
        var arguments = paramStringArr.Select(text => text == "" ? null : ws.Eval(text, "object")).ToArray();
        var vm = deze = logicManager!.CreateVM(new LogicCpu { context = ws }, ws.isDebug);
        var result = vm.runScript(script, "main", ws, true, (as3.Array)arguments);
        if (!vm.running)
        {
            logicManager.RecycleDEZE(vm);
            return result;
        }
        ws.PushDEZE(vm);
        vm.setEndCallback(new ActionClosure0(this, OnGSEnd));
        return result;
    }

    private void OnGSEnd() => context!.PopVM(deze!.getReg());
}

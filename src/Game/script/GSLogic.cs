using as3;

/// <summary>Runs its record's script on a new virtual machine; if the script is asynchronous, the previous machine waits for it.</summary>
public class GSLogic(ExecuteScriptLogicCA record) : LogicBase(record)
{
    private readonly string _scriptString = record.script;
    private Seq<object?>? _script;

    public override object? ExecuteInner(LogicContext run, string[] parameters)
    {
        base.ExecuteInner(run, parameters);
        _script ??= logicManager!.asm.assemble(_scriptString, logicManager.asmOptions, ca.id.ToString());
        var arguments = parameters.Select(text => text == "" ? null : run.Eval(text, "object")).ToArray();
        return run.RunScript(_script!, "main", new LogicCpu(), (as3.Array)arguments);
    }
}

namespace as3.loomMVC.gs;

/// <summary>Names of a script's variables at one of its instructions, with their values while it runs.</summary>
internal sealed class VariableNames(GSVirtualMachine vm, int instruction, bool runTime)
{
    private const int Longest = 20;

    public string Of(int slot)
    {
        var names = vm.Meta.getObject("localVarKeyReDic") as Array;
        if (WideCast.ToBoolean(vm.Meta["usePrivateVarStack"]))
            names = names?.getElement<Array>((vm.Meta.getObject("startIndexDic") as Array)?.getInt(instruction) ?? 0);
        return names?.getObject(slot) as string ?? "";
    }

    public string Value(object? value)
    {
        var text = TextForm.OrNull(value) ?? "null";
        return text.Length > Longest ? text[..Longest] + ".." : text;
    }

    public string Variable(int slot) => runTime ? $"([{slot}]{Of(slot)}={Value(vm.getMemByStackIndex(slot))})" : Of(slot);

    /// <summary>A variable and the members that are followed from it.</summary>
    public string Path(Seq<object?> path, int slot, int end) =>
        Variable(WideCast.ToInt(path[slot])) + string.Concat(path.Take(end).Skip(slot + 1).Select(name => "." + TextForm.Of(name)));

    public string Step(Seq<object?> step) => WideCast.ToInt(step[0]) switch
    {
        Enum_GSFormularCommand.push1 => step[1] is string text ? $"\"{text}\"" : TextForm.OrNull(step[1]) ?? "null",
        Enum_GSFormularCommand.pushv1 => Variable(WideCast.ToInt(step[1])),
        Enum_GSFormularCommand.pushReg0 => runTime ? $"($reg={Value(vm.reg)})" : "$reg",
        Enum_GSFormularCommand.pushRec1 => Path(step, 2, WideCast.ToInt(step[1])),
        Enum_GSFormularCommand.add0 => "+",
        Enum_GSFormularCommand.sub0 => "-",
        Enum_GSFormularCommand.mul0 => "*",
        Enum_GSFormularCommand.div0 => "/",
        Enum_GSFormularCommand.mod0 => "%",
        _ => "",
    };
}

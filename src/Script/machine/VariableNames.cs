namespace as3.loomMVC.gs;

/// <summary>Names of a script's variables at one of its instructions, with their values while it runs.</summary>
internal sealed class VariableNames(GSVirtualMachine vm, int instruction, bool runTime)
{
    private const int Longest = 20;

    public string Of(int slot)
    {
        var names = vm.Meta.getObject("localVarKeyReDic") as Array;
        if (HasOwnVariables)
            names = names?.getElement<Array>((vm.Meta.getObject("startIndexDic") as Array)?.getInt(instruction) ?? 0);
        return names?.getObject(slot) as string ?? "";
    }

    private bool HasOwnVariables => WideCast.ToBoolean(vm.Meta["usePrivateVarStack"]);

    private static string Value(object? value, int longest = Longest)
    {
        var text = TextForm.OrNull(value) ?? "null";
        return text.Length > longest ? text[..longest] + ".." : text;
    }

    private string Variable(int slot, int longest = Longest) =>
        runTime ? $"([{slot}]{Of(slot)}={Value(vm.getMemByStackIndex(slot), longest)})" : Of(slot);

    private string Start(int slot) => runTime ? $"({Of(slot)}={Value(vm.getMemByStackIndex(slot))})" : Of(slot);

    private static string Members(Seq<object?> path, int start, int end) =>
        string.Concat(path.Take(end).Skip(start).Select(name => "." + TextForm.Of(name)));

    /// <summary>A variable, followed by a path of members.</summary>
    public string Path(Seq<object?> path, int end)
    {
        var slot = WideCast.ToInt(path[1]);
        var variable = runTime && vm.getMemByStackIndex(slot) is Array array && !HasOwnVariables
            ? $"([{slot}]{Of(slot)}=[Object Array(length={array.Length})])"
            : Variable(slot, HasOwnVariables ? 2 * Longest : Longest);
        return variable + Members(path, 2, end);
    }

    public string Step(Seq<object?> step) => WideCast.ToInt(step[0]) switch
    {
        Enum_GSFormularCommand.push1 => step[1] is string text ? $"\"{text}\"" : TextForm.OrNull(step[1]) ?? "null",
        Enum_GSFormularCommand.pushv1 => Variable(WideCast.ToInt(step[1])),
        Enum_GSFormularCommand.pushReg0 => runTime ? $"($reg={Value(vm.reg)})" : "$reg",
        Enum_GSFormularCommand.pushRec1 => Start(WideCast.ToInt(step[2])) + Members(step, 3, WideCast.ToInt(step[1])),
        Enum_GSFormularCommand.add0 => "+",
        Enum_GSFormularCommand.sub0 => "-",
        Enum_GSFormularCommand.mul0 => "*",
        Enum_GSFormularCommand.div0 => "/",
        Enum_GSFormularCommand.mod0 => "%",
        _ => "",
    };
}

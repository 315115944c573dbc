using as3.flash.utils;

namespace as3.loomMVC.gs;

/// <summary>A virtual machine that traces its execution and disassembles scripts.</summary>
public class GSVirtualMachineTheDebugger : GSVirtualMachine
{
    private readonly DEZEDebugCore _core = new();
    private readonly Array _injections = new();
    // Traces only the main run, not the calls made by its instructions.
    private bool _isExplaining;
    private Seq<int> _lines = [];
    private Seq<int> _codes = [];

    public GSVirtualMachineTheDebugger(
        GSCpu? cpu = null, GSVirtualMachine? parent = null, bool checkVersion = true, string id = "", Seq<object?>? stack = null)
        : base(cpu, parent, checkVersion, id, stack) => echoOn = true;

    public override void setScript(Seq<object?> newScript)
    {
        if (newScript != _script)
            _injections.Length = 0;
        base.setScript(newScript);
        _lines = (Seq<int>)newScript[AssembledScript.Lines]!;
        _codes = AssembledScript.CodesOf(newScript);
        Meta["labelRedic"] = Reversed(labelObj);
        Meta["localVarKeyReDic"] = globalStringPool is null ? new Array() : Reversed(globalStringPool);
    }

    public override object? runScript(Seq<object?>? script, object start, object? thisObj, bool callAsFunction, Array? args)
    {
        if (echoOn)
            FlashCore.trace($"##----DEZE[{id}]::runScript({AssembledScript.Meta(script ?? _script!).getString("name")}/{TextForm.Of(start)})");
        return base.runScript(script, start, thisObj, callAsFunction, args);
    }

    public override void OEFEfficientOptimized()
    {
        _isExplaining = true;
        try
        {
            base.OEFEfficientOptimized();
        }
        finally
        {
            _isExplaining = false;
        }
    }

    public virtual void setEncDic(object? replacements) => throw new Exception(Error.Unsupported);

    /// <summary>A value, and its variable's name, as a trace shows them.</summary>
    public virtual string getValue(object? value, int slot, string? option = null, string? optionArgs = null)
    {
        var name = slot >= 0 ? $"[{slot}]{new VariableNames(this, _position, true).Of(slot)}" : "";
        if (option == "setter")
            return name;
        if (slot >= 0 && !localStack.IsEmpty)
            value = slot < localStack.Length ? localStack[slot] : FlashCore.undefined;
        var text = value switch
        {
            null => "null",
            ByteArray bytes => $"[ByteArray(length={bytes.length})]",
            Seq<object?> list => $"[Vector(length={list.length})]",
            Array array => $"[Array(length={array.length})]",
            string own => $"\"{own}\"",
            _ => TextForm.Of(value),
        };
        if (option == "inject")
            return optionArgs is null or "" or "true" ? "注入=" + text : $"#{optionArgs}注入={text}";
        return slot < 0 ? text : $"{name}={text}";
    }

    /// <summary>Disassembles the script: source lines, if it has them, each followed by its instructions.</summary>
    public virtual string decode(Seq<object?>? script = null, bool andOutput = false)
    {
        if (script is not null)
            setScript(script);
        if (_script is null)
            throw new Error("尚未设置脚本");
        var source = Meta.getString("sourceCode")?.Replace("\r\n", "\n").Split('\n');
        if (source is not null && andOutput)
            FlashCore.trace("此脚本存在源码");
        var listing = new List<string>();
        var cases = new Dictionary<int, object>();
        for (var i = 1; i < _codes.Length; i++)
        {
            if (source is not null && _lines[i] != _lines[i - 1] && _lines[i] > 0 && _lines[i] <= source.Length)
                listing.Add("//" + source[_lines[i] - 1].Trim());
            if (cases.TryGetValue(i, out var value))
                listing.Add($"#{i}\tL{_lines[i]}>\tcase {TextForm.Of(value)}");
            // The cases follow the value, if there is one.
            if (_codes[i] is Enum_GSCmd.switch0 or Enum_GSCmd.switch1
                && ((Seq<object?>)argsList[i]!)[_codes[i] - Enum_GSCmd.switch0] is AS3Dictionary table)
                foreach (var key in table.Keys)
                    cases[table.getInt(key)] = key;
            listing.Add(Line(i, runTime: false));
        }
        if (andOutput)
            listing.ForEach(line => FlashCore.trace(line));
        return string.Join("\r\n", listing);
    }

    private static Array Reversed(AS3DynamicObject table)
    {
        var reversed = new Array();
        foreach (var name in table.Keys)
            reversed[table.getInt(name)] = name;
        return reversed;
    }

    internal override void Step()
    {
        if (!_isExplaining || !echoOn)
        {
            base.Step();
            return;
        }
        _isExplaining = false;
        try
        {
            Explain();
        }
        finally
        {
            // The script may catch the error.
            _isExplaining = true;
        }
    }

    private void Explain()
    {
        var (at, before) = (_position, reg);
        FlashCore.trace(Line(at, runTime: true));
        base.Step();
        var notes = new List<string>();
        if (!ReferenceEquals(before, reg))
            notes.Add($"reg变化[{getValue(before, -1)}]=>[{getValue(reg, -1)}]");
        if (_core.isPositionDic[_codes[at]] is Array)
            notes.Add(_position == at + 1 ? "并没有跳转，顺序执行" : "跳转到" + Target(_position));
        if (notes.Count > 0)
            FlashCore.trace("\t\t\t//" + string.Join("  ", notes));
    }

    private string Target(int instruction)
    {
        var label = (Meta.getObject("labelRedic") as Array)?.getObject(instruction);
        return $"#{instruction}L{_lines[instruction]}" + (label is null ? "" : $"({label})");
    }

    private string Line(int at, bool runTime)
    {
        var code = _codes[at];
        var name = code == 0 ? "CPU命令" : Mnemonics.NamesOf(code).Order(StringComparer.InvariantCulture).FirstOrDefault();
        var line = $"#{at}\tL{_lines[at]}>\t{name} ";
        if (_core.isPreProcessParamDic[code] is int)
            return line + _core.getMemoOfPreCalculate(this, code, at, _lines, argsList[at]!, _injections, runTime);
        // A single operand may itself be a list; only host commands keep theirs in one.
        var isSingle = argLengthList[at] == 1 && code is not (0 or Enum_GSCmd.intN) || code == Enum_GSCmd.recShortSet1 && !runTime;
        var operands = argLengthList[at] == 0 ? [] : isSingle ? [argsList[at]] : (Seq<object?>)argsList[at]!;
        return line + string.Join(" ", operands.Select((operand, i) => Show(at, code, operand, i, runTime)));
    }

    private string Show(int at, int code, object? operand, int position, bool runTime)
    {
        if (_injections.getElement<Array>(at)?.getObject(position) is { } from)
            return runTime ? $"({getValue(operand, -1, "inject", TextForm.Of(from))})" : argLengthList[at] == 1 ? "(参数)" : $"(参数{position})";
        var slot = OpcodeFacts.IsSlot(code, position) ? WideCast.ToInt(operand) : Filled(at, position);
        if (slot >= 0)
            return runTime && !(position == 0 && OpcodeFacts.IsSetter(code))
                ? $"({getValue(operand, slot)})"
                : $"({getValue(operand, slot, "setter")})";
        if (_core.isPositionDic.getElement<Array>(code)?.getString(position) is { } caption)
            return $"({caption}{Target(WideCast.ToInt(operand))})";
        if (!runTime && position == 0 && code is Enum_GSCmd.recShortSet1 or Enum_GSCmd.recShortSet2 && operand is Seq<object?> path)
            return new VariableNames(this, at, false).Path(path, path.Length);
        return operand is string text ? $"\"{text}\"" : TextForm.OrNull(operand) ?? "null";
    }

    private int Filled(int at, int position)
    {
        if (typesList[at] is not Seq<int> fill)
            return -1;
        if (argLengthList[at] == 1)
            return fill[0];
        for (var i = 1; i < fill[0]; i += 2)
            if (fill[i] == position)
                return fill[i + 1];
        return -1;
    }
}

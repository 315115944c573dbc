namespace as3.loomMVC.gs;

/// <summary>An instruction that is being assembled. Others refer to it until all have their numbers.</summary>
internal sealed class CodeLine(int code, int line)
{
    public int Code = code;
    public int Line = line;
    public int Index;

    /// <summary>Operands with their kinds, in step; nothing for an instruction without any.</summary>
    public List<(object? Value, Operand Kind)>? Operands;

    /// <summary>The instruction whose operand this one writes, and the operand's position.</summary>
    public (CodeLine Target, int Position)? Serves;

    public int Count => Operands?.Count ?? 0;

    public void Add(object? value, Operand kind = Operand.Constant) => (Operands ??= []).Add((value, kind));

    public void Set(params object?[] values) => Operands = [.. values.Select(value => (value, Operand.Constant))];
}

/// <summary>How an operand reaches its instruction.</summary>
internal enum Operand
{
    Constant,

    /// <summary>The value of a variable, whose slot is stored.</summary>
    Variable,

    /// <summary>A path that the instruction writes to.</summary>
    Path,
}

/// <summary>A place in the code: an instruction that may not be there yet, or somewhat behind it.</summary>
internal sealed class Place
{
    public CodeLine? Line;
    public int Offset;

    /// <summary>The instruction's number; nothing means the end of the code.</summary>
    public int Resolve(int end) => (Line?.Index ?? end) + Offset;
}

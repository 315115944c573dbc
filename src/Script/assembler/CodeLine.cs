namespace as3.loomMVC.gs;

/// <summary>An instruction during assembly. Others refer to it directly until all have their final index.</summary>
internal sealed class CodeLine(int code, int line)
{
    public int Code = code;
    public int Line = line;
    public int Index;

    /// <summary>The operands with their kinds; null if there are none.</summary>
    public List<(object? Value, Operand Kind)>? Operands;

    /// <summary>The instruction whose operand this one writes, and the operand's position.</summary>
    public (CodeLine Target, int Position)? Serves;

    public int Count => Operands?.Count ?? 0;

    public void Add(object? value, Operand kind = Operand.Constant) => (Operands ??= []).Add((value, kind));

    public void Set(params object?[] values) => Operands = [.. values.Select(value => (value, Operand.Constant))];
}

/// <summary>The kinds of operands.</summary>
internal enum Operand
{
    Constant,

    /// <summary>The value of a variable, whose slot is stored.</summary>
    Variable,

    /// <summary>A path that the instruction writes to.</summary>
    Path,
}

/// <summary>A position in the code: an instruction that may not exist yet, plus an offset.</summary>
internal sealed class Place
{
    public CodeLine? Line;
    public int Offset;

    /// <summary>The index of the position; without an instruction, that of the end of the code.</summary>
    public int Resolve(int end) => (Line?.Index ?? end) + Offset;
}

using Authoring.Build;
using Engine;
using Lua;
using Lua.Runtime;

namespace Authoring.Check;

/// <summary>Finds names that scripts read and nobody sets. It reads the compiled scripts, where locals and globals are told apart.</summary>
internal sealed class LuaGlobals(LuaEnvironment lua)
{
    private readonly HashSet<string> _globals = [];
    private readonly HashSet<string> _fields = [];

    /// <param name="lua">Where all shared scripts have run.</param>
    public static void Run(SourceFile[] files, LuaEnvironment lua, Faults faults)
    {
        using var state = LuaState.Create();
        var scripts = files.Select(file => (file.Name, Functions: All(state.Load(file.Text, file.Name).Proto).ToArray())).ToArray();
        var names = new LuaGlobals(lua);
        foreach (var function in scripts.SelectMany(static script => script.Functions))
            names.Learn(function);
        foreach (var (file, functions) in scripts)
            foreach (var (line, fault) in functions.SelectMany(names.Check))
                faults.Add(file, $"line {line}: {fault}");
    }

    private static IEnumerable<Prototype> All(Prototype function) => function.ChildPrototypes.ToArray().SelectMany(All).Prepend(function);

    private void Learn(Prototype function)
    {
        for (var index = 0; index < function.Code.Length; index++)
            if (function.Code[index] is { OpCode: OpCode.SetTabUp or OpCode.SetTable } step && Text(function, index, step.B) is { } name)
                (step.OpCode == OpCode.SetTabUp && IsGlobal(function, step.A) ? _globals : _fields).Add(name);
    }

    private IEnumerable<(int Line, string Fault)> Check(Prototype function)
    {
        for (var index = 0; index < function.Code.Length; index++)
        {
            var step = function.Code[index];
            if (step.OpCode != OpCode.GetTabUp || !IsGlobal(function, step.B) || Text(function, index, step.C) is not { } name)
                continue;
            if (!_globals.Contains(name) && !IsThere(name))
                yield return (function.LineInfo[index], $"nothing sets '{name}'");
            else if (function.Code[index + 1] is { OpCode: OpCode.GetTable or OpCode.Self } next && next.B == step.A
                && Text(function, index + 1, next.C) is { } field && !_fields.Contains(field) && !IsThere($"{name}.{field}"))
                yield return (function.LineInfo[index + 1], $"'{name}' has no '{field}'");
        }
    }

    /// <summary>Whether Lua finds anything there. What can't be read yet, such as a part of a table that is set later, counts as found.</summary>
    private bool IsThere(string path)
    {
        try
        {
            return lua.Run($"return {path}") is [not null, ..];
        }
        catch (ScriptException)
        {
            return true;
        }
    }

    private static bool IsGlobal(Prototype function, int table) => function.UpValues[table].Name.ToString() == "_ENV";

    /// <summary>The string that an instruction uses as a key. In a function with many constants, an earlier instruction loads it.</summary>
    private static string? Text(Prototype function, int index, int key)
    {
        var constant = Instruction.IsConstant(key) ? Instruction.ConstantIndex(key) : -1;
        while (constant < 0 && --index >= 0)
            if (function.Code[index] is var before && before.A == key)
            {
                if (before.OpCode != OpCode.LoadK)
                    return null;
                constant = before.Bx;
            }
        return constant >= 0 && function.Constants[constant].TryRead<string>(out var text) ? text : null;
    }
}

using System.Text.RegularExpressions;

/// <summary>Runs its record's Lua code; "$param0" stands for the first parameter's text.</summary>
public class LUALogic(ExecuteScriptLogicCA record) : LogicBase(record)
{
    private readonly string _script = record.script;

    public override object? ExecuteInner(LogicContext run, string[] parameters)
    {
        base.ExecuteInner(run, parameters);
        var known = 0;
        while (known < parameters.Length && _script.Contains($"$param{known}"))
            known++;
        // In a single pass, so that a parameter's text isn't searched for further placeholders.
        var text = Regex.Replace(_script, @"\$param([0-9])", match =>
            match.Groups[1].Value[0] - '0' is var index && index < known ? Quote(parameters[index] ?? "") : match.Value);
        return LogicCpu.RunLua(text);
    }

    // Prevents a parameter from injecting code.
    private static string Quote(string value) =>
        $"\"{value.Replace("\\", "\\\\").Replace("\"", "\\\"").Replace("\n", "\\n").Replace("\r", "\\r").Replace("\0", "\\0")}\"";
}

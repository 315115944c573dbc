using System.Text.RegularExpressions;

/// <summary>Runs its record's Lua code; "$param0" stands for the first parameter's text.</summary>
public class LUALogic(ExecuteScriptLogicCA record) : LogicBase(record)
{
    private readonly string _script = record.script;

    public override object? ExecuteInner(LogicContext ws, string[] paramStringArr)
    {
        base.ExecuteInner(ws, paramStringArr);
        var known = 0;
        while (known < paramStringArr.Length && _script.Contains($"$param{known}"))
            known++;
        // In a single pass, so that a parameter's text isn't searched for further placeholders.
        var text = Regex.Replace(_script, @"\$param([0-9])", match =>
            match.Groups[1].Value[0] - '0' is var i && i < known ? Quote(paramStringArr[i] ?? "") : match.Value);
        return CBus.Instance.luaEnv!.Run(text, "chunk").FirstOrDefault();
    }

    // Prevents a parameter from injecting code.
    private static string Quote(string value) =>
        $"\"{value.Replace("\\", "\\\\").Replace("\"", "\\\"").Replace("\n", "\\n").Replace("\r", "\\r").Replace("\0", "\\0")}\"";
}

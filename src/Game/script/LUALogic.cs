using System.Text.RegularExpressions;

/// <summary>Runs a piece of Lua of its record; "$param0" stands for the first parameter's text.</summary>
public class LUALogic(ExecuteScriptLogicCA record) : LogicBase(record)
{
    private readonly string _script = record.script;

    public override object? ExecuteInner(LogicContext ws, string[] paramStringArr)
    {
        base.ExecuteInner(ws, paramStringArr);
        var known = 0;
        while (known < paramStringArr.Length && _script.Contains($"$param{known}"))
            known++;
        // All at once: what a parameter says is not searched for further parameters.
        var text = Regex.Replace(_script, @"\$param([0-9])", match =>
            match.Groups[1].Value[0] - '0' is var i && i < known ? Quote(paramStringArr[i] ?? "") : match.Value);
        return CBus.Instance.luaEnv!.Run(text, "chunk").FirstOrDefault();
    }

    // A parameter is a value, never a part of the script.
    private static string Quote(string value) =>
        $"\"{value.Replace("\\", "\\\\").Replace("\"", "\\\"").Replace("\n", "\\n").Replace("\r", "\\r").Replace("\0", "\\0")}\"";
}

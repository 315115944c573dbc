/// <summary>Runs a piece of Lua of its record; "$param0" stands for the first parameter's text.</summary>
public class LUALogic(ExecuteScriptLogicCA record) : LogicBase(record)
{
    private readonly string script = record.script;

    public override object? ExecuteInner(LogicContext ws, string[] paramStringArr)
    {
        base.ExecuteInner(ws, paramStringArr);
        var text = script;
        for (var i = 0; i < paramStringArr.Length && script.Contains($"$param{i}"); i++)
            text = text.Replace($"$param{i}", Quote(paramStringArr[i]));
        return CBus.Instance.luaEnv!.Run(text, "chunk").FirstOrDefault();
    }

    // A parameter is a value, never a part of the script.
    private static string Quote(string value) =>
        $"\"{value.Replace("\\", "\\\\").Replace("\"", "\\\"").Replace("\n", "\\n").Replace("\r", "\\r").Replace("\0", "\\0")}\"";
}

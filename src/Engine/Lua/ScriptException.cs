using Lua;

namespace Engine;

/// <summary>A script failed: the message names its file and line, the trace the way that led there.</summary>
public sealed class ScriptException : Exception
{
    private ScriptException(string message, string scriptTrace, Exception inner) : base(message, inner) => ScriptTrace = scriptTrace;

    /// <summary>The calls inside Lua, innermost first.</summary>
    public string ScriptTrace { get; }

    public override string ToString() => $"{Message}\n{ScriptTrace}\n{InnerException}";

    internal static Exception From(Exception failure)
    {
        if (failure is not LuaRuntimeException and not LuaCompileException and not LuaModuleNotFoundException and not LuaParseException)
            return failure;
        var trace = (failure as LuaRuntimeException)?.LuaTraceback?.ToString() ?? "";
        // A C# method that failed inside Lua is the cause; its own exception says what happened, the trace says where.
        var cause = failure.InnerException is { } inner and not LuaRuntimeException ? inner : failure;
        if (cause is ScriptException script)
            return script;
        return new ScriptException(Place(trace, cause is LuaRuntimeException or LuaCompileException ? Plain(failure.Message) : cause.Message), trace, cause);
    }

    // The package puts its own name before messages.
    private static string Plain(string message) => message.StartsWith("Lua-CSharp: ", StringComparison.Ordinal) ? message[12..] : message;

    private static string Place(string trace, string message)
    {
        foreach (var line in trace.Split('\n'))
        {
            var place = line.Trim();
            var end = place.IndexOf(": in ", StringComparison.Ordinal);
            if (end > 0 && place[0] != '[')
                return message.StartsWith(place[..end], StringComparison.Ordinal) ? message : $"{place[..end]}: {message}";
        }
        return message;
    }
}

using Lua;

namespace Engine;

/// <summary>A script has failed: the message names its file and line, and the trace the calls that led there.</summary>
public sealed class ScriptException : Exception
{
    private ScriptException(string message, string scriptTrace, LuaValue error, Exception inner) : base(message, inner)
    {
        ScriptTrace = scriptTrace;
        Error = error;
    }

    /// <summary>The Lua call stack, innermost call first.</summary>
    public string ScriptTrace { get; }

    /// <summary>The value that the script has thrown, for the calling scripts.</summary>
    internal LuaValue Error { get; }

    public override string ToString() => $"{Message}\n{ScriptTrace}\n{InnerException}";

    internal static Exception From(Exception failure)
    {
        if (failure is not LuaRuntimeException and not LuaCompileException and not LuaModuleNotFoundException and not LuaParseException)
            return failure;
        var runtime = failure as LuaRuntimeException;
        var trace = runtime?.LuaTraceback?.ToString() ?? "";
        // If a C# method has failed inside Lua, its own exception is the cause; the trace says where.
        var cause = (failure as HostFailure)?.Cause ?? (failure.InnerException is { } inner and not LuaRuntimeException ? inner : failure);
        if (cause is ScriptException script)
            return script;
        var error = runtime is { ErrorObject.Type: not (LuaValueType.String or LuaValueType.Nil) } ? runtime.ErrorObject : Plain(failure.Message);
        return new ScriptException(LuaEnvironment.NilIndex(runtime) ?? Place(trace, Plain(cause.Message)), trace, error, cause);
    }

    // The Lua package prefixes messages with its own name.
    internal static string Plain(string message) => message.StartsWith("Lua-CSharp: ", StringComparison.Ordinal) ? message[12..] : message;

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

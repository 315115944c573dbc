using Lua;

namespace Engine;

/// <summary>
/// An exception in a C# method that a script has called. To Lua it is an ordinary error, which <c>pcall</c> catches; a value that another
/// script has thrown is passed on unchanged.
/// </summary>
internal sealed class HostFailure(LuaState state, LuaValue error, int level, Exception cause) : LuaRuntimeException(state, error, level)
{
    /// <summary>The original exception.</summary>
    public Exception Cause { get; } = cause;

    public static HostFailure Of(LuaState state, Exception cause) => cause is ScriptException script
        ? new(state, script.Error, 0, cause)
        : new(state, ScriptException.Plain(cause.Message), 1, cause);
}

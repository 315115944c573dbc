using Lua;

namespace Engine;

/// <summary>
/// A C# method has failed below a script. To Lua it is an error like any other, which <c>pcall</c> catches; a value that another
/// script threw comes through unchanged.
/// </summary>
internal sealed class HostFailure(LuaState state, LuaValue error, int level, Exception cause) : LuaRuntimeException(state, error, level)
{
    /// <summary>What really happened.</summary>
    public Exception Cause { get; } = cause;

    public static HostFailure Of(LuaState state, Exception cause) => cause is ScriptException script
        ? new(state, script.Error, 0, cause)
        : new(state, ScriptException.Plain(cause.Message), 1, cause);
}

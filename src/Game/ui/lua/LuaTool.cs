/// <summary>Debugging functions for scripts. The game doesn't use this.</summary>
public static class LuaTool
{
    /// <summary>The present Lua call stack, innermost call first.</summary>
    public static string _GetLuaStack(LuaEnvironment lua) => lua.Run("return debug.traceback()", "stack") is [string trace, ..] ? trace : "";
}

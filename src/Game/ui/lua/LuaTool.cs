/// <summary>What the program asks of running scripts. The game doesn't use this.</summary>
public static class LuaTool
{
    /// <summary>The calls that scripts are in, innermost first.</summary>
    public static string _GetLuaStack(LuaEnvironment lua) => lua.Run("return debug.traceback()", "stack") is [string trace, ..] ? trace : "";
}

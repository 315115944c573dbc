/// <summary>Loads and unloads Lua modules. Their names come from objects and files, so they are passed as values, never as code.</summary>
internal static class LuaModules
{
    /// <summary>Returns the result of a module, which runs only at the first request.</summary>
    /// <param name="chunkName">The name of the caller in error messages.</param>
    public static object? Require(LuaEnvironment lua, string module, string chunkName)
    {
        var scope = lua.NewTable();
        scope.Set("module", module);
        scope.Set("require", lua.Get<object>("require"));
        return lua.Run("return require(module)", chunkName, scope) is [var result, ..] ? result : null;
    }

    /// <summary>Removes a module from the cache, so that the next request runs it again.</summary>
    public static void Forget(LuaEnvironment lua, string module) => lua.Get<ScriptTable>("package.loaded")!.Remove(module);
}

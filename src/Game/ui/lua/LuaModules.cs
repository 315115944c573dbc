/// <summary>Loads and forgets scripts by name. A name goes in as a value: the name of an object or a file must never become a part of a script.</summary>
internal static class LuaModules
{
    /// <summary>What a module returns; the first time it is run for that.</summary>
    /// <param name="chunkName">What errors call the place from which it was asked for.</param>
    public static object? Require(LuaEnvironment lua, string module, string chunkName)
    {
        var scope = lua.NewTable();
        scope.Set("module", module);
        scope.Set("require", lua.Get<object>("require"));
        return lua.Run("return require(module)", chunkName, scope) is [var result, ..] ? result : null;
    }

    /// <summary>Lets the next request for a module run it anew.</summary>
    public static void Forget(LuaEnvironment lua, string module) => lua.Get<ScriptTable>("package.loaded")!.Remove(module);
}

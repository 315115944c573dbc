using Lua;
using Lua.Runtime;
using Lua.Standard;

namespace Engine;

/// <summary>
/// A Lua virtual machine with its scripts. A run may create several, one after another. Scripts find C# types in the global table CS, and
/// can access every public member of the objects they hold.
/// </summary>
public sealed partial class LuaEnvironment : IDisposable
{
    private readonly List<LuaLoader> _loaders = [];
    private readonly LuaTable _loadedModules = new();

    public LuaEnvironment()
    {
        State = LuaState.Create();
        State.OpenBasicLibrary();
        State.OpenStringLibrary();
        State.OpenTableLibrary();
        State.OpenMathLibrary();
        State.OpenBitwiseLibrary();
        State.OpenCoroutineLibrary();
        State.OpenDebugLibrary();
        OpenOwnLibrary();
    }

    public bool IsDisposed { get; private set; }

    internal LuaState State { get; private set; }

    /// <summary>Adds a loader for the modules that scripts require; loaders are asked in this order.</summary>
    public void AddLoader(LuaLoader loader) => _loaders.Add(loader);

    /// <summary>Runs a chunk of Lua and returns its results.</summary>
    /// <exception cref="ScriptException">The text is no Lua, or it failed.</exception>
    public object?[] Run(string text, string chunkName = "chunk", ScriptTable? scope = null)
    {
        ObjectDisposedException.ThrowIf(IsDisposed, this);
        var bottom = State.Stack.Count;
        try
        {
            var code = Correct(State.Load(text, "@" + chunkName).Proto);
            return Results(new LuaClosure(State, code, scope?.Table ?? State.Environment));
        }
        catch (Exception failure)
        {
            KeepVariables(State, bottom);
            throw ScriptException.From(failure);
        }
        finally
        {
            State.Stack.PopUntil(bottom);
        }
    }

    /// <summary>Compiles a module for all environments, before a script requires it.</summary>
    public void CompileAhead(string module) => FindModule(module, State);

    public ScriptTable NewTable()
    {
        ObjectDisposedException.ThrowIf(IsDisposed, this);
        return new(this, new LuaTable());
    }

    /// <summary>The value at a path such as "PlayerData.ServerData.uid", or the type's default when any part is missing.</summary>
    public T? Get<T>(string path)
    {
        if (IsDisposed)
            return default;
        LuaValue value = State.Environment;
        foreach (var part in path.Split('.'))
        {
            if (!value.TryRead<LuaTable>(out var table))
                return default;
            value = table[part];
        }
        return FromLua<T>(value);
    }

    public void Set<T>(string name, T value) => State.Environment[name] = ToLua(value);

    /// <summary>Called once per step. A no-op: Lua objects are managed objects, which the runtime's garbage collector frees.</summary>
    public void Tick() { }

    /// <summary>Suggests a garbage collection, which also frees what scripts no longer reference.</summary>
    public void Collect() => GC.Collect(GC.MaxGeneration, GCCollectionMode.Optimized, blocking: false);

    public void Dispose()
    {
        if (IsDisposed)
            return;
        IsDisposed = true;
        _loaders.Clear();
        _hosts.Clear();
        _metatables.Clear();
        State.Dispose();
    }

    private object?[] Results(LuaFunction function)
    {
        var run = State.RunAsync(function, 0);
        var count = run.IsCompleted ? run.Result : run.AsTask().GetAwaiter().GetResult();
        var results = new object?[count];
        for (var index = 0; index < count; index++)
            results[index] = FromLua<object>(State.Stack[State.Stack.Count - count + index]);
        return results;
    }
}

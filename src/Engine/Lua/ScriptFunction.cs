using Lua;

namespace Engine;

/// <summary>A reference to a Lua function.</summary>
public sealed class ScriptFunction
{
    private readonly Dictionary<Type, Delegate> _delegates = [];

    internal ScriptFunction(LuaEnvironment environment, LuaFunction function)
    {
        Environment = environment;
        Function = function;
    }

    public LuaEnvironment Environment { get; }

    internal LuaFunction Function { get; }

    /// <summary>The instance that all references to this Lua function share, so that they get the same delegates.</summary>
    internal ScriptFunction Shared => Environment.SharedFunction(Function);

    /// <summary>Calls the function; errors inside are thrown as exceptions.</summary>
    public object? Call(params ReadOnlySpan<object?> arguments)
    {
        var call = new ScriptCall(this);
        foreach (var argument in arguments)
            call.Push(argument);
        return call.Finish<object?>();
    }

    /// <summary>Converts the function to a delegate type; repeated calls return the same delegate.</summary>
    public T To<T>() where T : Delegate => (T)To(typeof(T));

    internal Delegate To(Type type)
    {
        if (!_delegates.TryGetValue(type, out var made))
            _delegates[type] = made = ScriptDelegates.Make(type, this);
        return made;
    }
}

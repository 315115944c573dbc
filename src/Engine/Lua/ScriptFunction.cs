using Lua;

namespace Engine;

/// <summary>A Lua function that C# holds.</summary>
public sealed class ScriptFunction
{
    private readonly Dictionary<Type, Delegate> delegates = [];

    internal ScriptFunction(LuaEnvironment environment, LuaFunction function)
    {
        Environment = environment;
        Function = function;
    }

    public LuaEnvironment Environment { get; }

    internal LuaFunction Function { get; }

    /// <summary>The handle that all holders of this Lua function share, so that they get the same delegates.</summary>
    internal ScriptFunction Shared => Environment.SharedFunction(Function);

    /// <summary>Calls the function; anything that fails inside comes back as an exception.</summary>
    public object? Call(params ReadOnlySpan<object?> arguments)
    {
        var call = new ScriptCall(this);
        foreach (var argument in arguments)
            call.Push(argument);
        return call.Finish<object?>();
    }

    /// <summary>The function as a delegate type; asking twice gives the same delegate.</summary>
    public T To<T>() where T : Delegate => (T)To(typeof(T));

    internal Delegate To(Type type)
    {
        if (!delegates.TryGetValue(type, out var made))
            delegates[type] = made = ScriptDelegates.Make(type, this);
        return made;
    }
}

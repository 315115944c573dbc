using Lua;

namespace Engine;

/// <summary>One call of a Lua function: its arguments are pushed one by one, without boxing.</summary>
internal readonly struct ScriptCall
{
    private readonly LuaEnvironment environment;
    private readonly LuaFunction function;
    private readonly LuaState state;
    private readonly int bottom;

    public ScriptCall(ScriptFunction target)
    {
        environment = target.Environment;
        ObjectDisposedException.ThrowIf(environment.IsDisposed, environment);
        function = target.Function;
        state = environment.State;
        bottom = state.Stack.Count;
    }

    public void Push<T>(T value) => state.Stack.Push(environment.ToLua(value));

    public void Finish() => Finish<object?>();

    public T? Finish<T>()
    {
        try
        {
            var run = state.RunAsync(function, state.Stack.Count - bottom);
            var count = run.IsCompleted ? run.Result : run.AsTask().GetAwaiter().GetResult();
            return count == 0 ? default : environment.FromLua<T>(state.Stack[state.Stack.Count - count]);
        }
        catch (Exception failure)
        {
            throw ScriptException.From(failure);
        }
        finally
        {
            state.Stack.PopUntil(bottom);
        }
    }
}

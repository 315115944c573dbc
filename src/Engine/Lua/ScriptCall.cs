using Lua;

namespace Engine;

/// <summary>One call of a Lua function: its arguments are pushed one by one, without boxing.</summary>
internal readonly struct ScriptCall
{
    private readonly LuaEnvironment _environment;
    private readonly LuaFunction _function;
    private readonly LuaState _state;
    private readonly int _bottom;

    public ScriptCall(ScriptFunction target)
    {
        _environment = target.Environment;
        ObjectDisposedException.ThrowIf(_environment.IsDisposed, _environment);
        _function = target.Function;
        _state = _environment.State;
        _bottom = _state.Stack.Count;
    }

    public void Push<T>(T value) => _state.Stack.Push(_environment.ToLua(value));

    public void Finish() => Finish<object?>();

    public T? Finish<T>()
    {
        try
        {
            var run = _state.RunAsync(_function, LuaEnvironment.FillUp(_state, _function, _state.Stack.Count - _bottom));
            var count = run.IsCompleted ? run.Result : run.AsTask().GetAwaiter().GetResult();
            return count == 0 ? default : _environment.FromLua<T>(_state.Stack[_state.Stack.Count - count]);
        }
        catch (Exception failure)
        {
            LuaEnvironment.KeepVariables(_state, _bottom);
            throw ScriptException.From(failure);
        }
        finally
        {
            _state.Stack.PopUntil(_bottom);
        }
    }
}

namespace Plume;

/// <summary>A finite-state machine, with named values through which the states and their owner exchange data.</summary>
public class Fsm : FsmBase
{
    private readonly OrderedDictionary<sbyte, FsmState?> _states = [];
    private readonly Dictionary<string, object?> _data = [];
    private FsmState? _currentState;

    /// <summary>The key of each state is its index in the array.</summary>
    public Fsm(FsmState?[] states)
    {
        for (sbyte key = 0; key < states.Length; key++)
            _states.Add(key, states[key]);
    }

    public FsmState? GetState(sbyte stateType) => _states.TryGetValue(stateType, out var state) ? state : null;

    public void SetData(string key, object? value) => _data[key] = value;

    public void RemoveKey(string key) => _data.Remove(key);

    /// <summary>A value, or its type's default when there is none.</summary>
    public T? GetData<T>(string key) => _data.TryGetValue(key, out var value) ? (T?)value : default;

    public void ClearParam() => _data.Clear();

    public void OnUpdate() => _currentState?.OnUpdate();

    /// <summary>Changes to another state; to the current one only when forced.</summary>
    public void ChangeState(sbyte newState, bool force)
    {
        if (newState == CurrStateType && !force)
            return;
        _currentState?.OnLeave();
        CurrStateType = newState;
        _currentState = _states[newState];
        _currentState!.OnEnter();
    }

    public override void Dispose()
    {
        _currentState?.OnLeave();
        foreach (var state in _states.Values)
            state?.OnDestroy();
        _states.Clear();
        ClearParam();
    }
}

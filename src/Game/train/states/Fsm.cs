namespace Plume;

/// <summary>A finite-state machine, with named values through which the states and their owner exchange data.</summary>
public class Fsm : FsmBase
{
    private readonly OrderedDictionary<sbyte, FsmState?> _stateDic = [];
    private readonly Dictionary<string, object?> _paramDic = [];
    private FsmState? _currState;

    /// <summary>The key of each state is its index in the array.</summary>
    public Fsm(FsmState?[] states)
    {
        for (sbyte key = 0; key < states.Length; key++)
            _stateDic.Add(key, states[key]);
    }

    public FsmState? GetState(sbyte stateType) => _stateDic.TryGetValue(stateType, out var state) ? state : null;

    public void SetData(string key, object? value) => _paramDic[key] = value;

    public void RemoveKey(string key) => _paramDic.Remove(key);

    /// <summary>A value, or its type's default when there is none.</summary>
    public T? GetData<T>(string key) => _paramDic.TryGetValue(key, out var value) ? (T?)value : default;

    public void ClearParam() => _paramDic.Clear();

    public void OnUpdate() => _currState?.OnUpdate();

    /// <summary>Changes to another state; to the current one only when forced.</summary>
    public void ChangeState(sbyte newState, bool force)
    {
        if (newState == CurrStateType && !force)
            return;
        _currState?.OnLeave();
        CurrStateType = newState;
        _currState = _stateDic[newState];
        _currState!.OnEnter();
    }

    public override void Dispose()
    {
        _currState?.OnLeave();
        foreach (var state in _stateDic.Values)
            state?.OnDestroy();
        _stateDic.Clear();
        ClearParam();
    }
}

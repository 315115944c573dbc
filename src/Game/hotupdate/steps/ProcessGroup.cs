/// <summary>Runs steps by their numbers; each names the next one, and -1 ends the run.</summary>
public class ProcessGroup(string name)
{
    private readonly Dictionary<int, ProcessBase> _steps = [];
    private float _currentWeight;

    public Action? callback;
    public string name = name;

    /// <summary>The step that began last.</summary>
    public ProcessBase? currentState { get; private set; }

    public void AddProcess(int state, ProcessBase step, int successState, int failState, float weight)
    {
        step.SetParams(this, state, successState, failState, weight);
        _steps.Add(state, step);
    }

    public void Execute(int firstState, Action? callback)
    {
        this.callback = callback;
        ExcuteState(firstState);
    }

    /// <summary>Runs a step; the steps after it may run before this call returns.</summary>
    public void ExcuteState(int state)
    {
        if (currentState is { } left)
            _currentWeight += left.percent * left.weight;
        if (state == -1)
        {
            callback?.Invoke();
            return;
        }
        currentState = _steps[state];
        currentState.Excute();
    }

    public float GetProgress() => currentState?.percent ?? _currentWeight;

    public void Clear() => callback = null;

    public void Destroy()
    {
        callback = null;
        foreach (var step in _steps.Values)
            step.Destroy();
        _steps.Clear();
    }
}

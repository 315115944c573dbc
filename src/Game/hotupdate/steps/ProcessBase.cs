/// <summary>A step of a group: it works, reports its progress, and starts the next one.</summary>
public class ProcessBase
{
    private int _successState;
    private int _failState;
    private ProcessGroup? _group;
    private Action? _finishCallBack;
    protected float _percent;

    /// <summary>The text that the player reads meanwhile.</summary>
    public string name = "Default";

    public bool isShowPercentBar;

    /// <summary>The step's share of the whole run.</summary>
    public float weight;

    public ProcessBase() => Init();

    public int state { get; private set; }

    /// <summary>From 0 to 1.</summary>
    public float percent => _percent;

    public virtual void Init() { }

    public virtual void Destroy() { }

    public virtual void Excute() => (_percent, isShowPercentBar) = (1, true);

    /// <summary>Starts the next step after success, and calls back once.</summary>
    public virtual void Finish()
    {
        ChangeState(true);
        var callback = _finishCallBack;
        _finishCallBack = null;
        callback?.Invoke();
    }

    public void SetParams(ProcessGroup group, int state, int successState, int failState, float weight) =>
        (_group, this.state, _successState, _failState, this.weight) = (group, state, successState, failState, weight);

    public void SetFinishCallBack(Action? callback) => _finishCallBack = callback;

    public void ChangeState(bool isSuccess) => ChangeState(isSuccess ? _successState : _failState);

    public void ChangeState(int state) => _group?.ExcuteState(state);
}

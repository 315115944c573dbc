namespace Plume;

/// <summary>Owns the state machine of a train.</summary>
public abstract class StateBaseCtrl(TrainBaseCtrl owner) : CtrlBase<TrainBaseCtrl>(owner)
{
    private Fsm? _machine;

    public LuaManager? LuaManager { get; } = Partner.Manager<LuaManager>();

    /// <summary>Only the first assignment counts.</summary>
    public Fsm? CurrFsm { get => _machine; set => _machine ??= value; }

    public FsmState? CurrState => _machine?.GetState(_machine.CurrStateType);

    public override bool IsGenerateGo => false;

    public override void Init() { }

    public override void OnUpdate() => _machine?.OnUpdate();

    public override void Dispose() { }

    public void SetData(string key, object? data) => _machine?.SetData(key, data);

    public void RemoveKey(string key) => _machine?.RemoveKey(key);

    public void ClearParam() => _machine?.ClearParam();

    public T? GetData<T>(string key) => _machine is null ? default : _machine.GetData<T>(key);

    /// <summary>Removes a value and returns it.</summary>
    internal T? TakeData<T>(string key)
    {
        var data = GetData<T>(key);
        RemoveKey(key);
        return data;
    }
}

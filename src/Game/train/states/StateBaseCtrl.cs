namespace Plume;

/// <summary>Owns the state machine of a train.</summary>
public abstract class StateBaseCtrl(TrainBaseCtrl owner) : CtrlBase<TrainBaseCtrl>(owner)
{
    private Fsm? _currFsm;

    public LuaManager? LuaManager { get; } = Partner.Manager<LuaManager>();

    /// <summary>Only the first assignment counts.</summary>
    public Fsm? CurrFsm { get => _currFsm; set => _currFsm ??= value; }

    public FsmState? CurrState => _currFsm?.GetState(_currFsm.CurrStateType);

    public override bool IsGenerateGo => false;

    public override void Init() { }

    public override void OnUpdate() => _currFsm?.OnUpdate();

    public override void Dispose() { }

    public void SetData(string key, object? data) => _currFsm?.SetData(key, data);

    public void RemoveKey(string key) => _currFsm?.RemoveKey(key);

    public void ClearParam() => _currFsm?.ClearParam();

    public T? GetData<T>(string key) => _currFsm is null ? default : _currFsm.GetData<T>(key);

    /// <summary>Removes a value and returns it.</summary>
    internal T? TakeData<T>(string key)
    {
        var data = GetData<T>(key);
        RemoveKey(key);
        return data;
    }
}

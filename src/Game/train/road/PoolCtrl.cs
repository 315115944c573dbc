namespace Plume;

/// <summary>The pool of coaches.</summary>
public class PoolCtrl : CtrlBase<InternalTrainManager>
{
    private readonly Dictionary<string, Stack<SceneObject>> _pools = [];

    public PoolCtrl(InternalTrainManager owner) : base(owner) => Go!.SetParent(owner.Owner, keepWorld: false);

    public override string GoName => "Pool";

    public override void Init() { }

    public override void OnUpdate() { }

    public void Push(string key, SceneObject obj) => _pools.GetNewIfNo(key).Push(obj);

    public SceneObject? Pop(string key) => _pools.TryGetValue(key, out var kept) && kept.TryPop(out var obj) ? obj : null;

    public override void Dispose()
    {
        foreach (var kept in _pools.Values)
            foreach (var obj in kept)
                if (Alive(obj))
                    obj.Destroy();
        _pools.Clear();
    }
}

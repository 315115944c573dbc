/// <summary>Lists all pools by name, and runs the garbage collector from time to time.</summary>
public class PoolManager : ManagerBase
{
    private const float COLLECT_TIME = 180;

    private SortedDictionary<string, IPool> _pools = null!;
    private float _lastCollection;

    public IReadOnlyDictionary<string, IPool> Pools => _pools;

    public override void Init()
    {
        base.Init();
        _pools = new(StringComparer.Ordinal);
    }

    // A scene change leaves the pools as they are.
    public override void Clear() { }

    /// <summary>Registers a pool; of several with the same name, the first one stays.</summary>
    public void AddPool(IPool pool)
    {
        if (!_pools.TryAdd(pool.Name, pool))
            Log.Error($"重复注册对象池:{pool.Name}");
    }

    /// <summary>Runs the garbage collector, but not more than once in three minutes unless it is needed immediately.</summary>
    public void GCCollect(bool immediately)
    {
        var now = (float)Clock.RealNow;
        if (!immediately && now - _lastCollection < COLLECT_TIME)
            return;
        _lastCollection = now;
        GC.Collect();
    }

    internal static void Register(IPool pool) => Partner.Manager<PoolManager>().AddPool(pool);
}

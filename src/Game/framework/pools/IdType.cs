/// <summary>A pooled object that gets a new id at every hand-out, so that old holders notice.</summary>
public abstract class IdType
{
    private int _poolId;
    private bool _isInPool;
    private PoolBase? _pool;

    public int Id { get => _poolId; internal set => _poolId = value; }

    public bool IsInPool { get => _isInPool; internal set => _isInPool = value; }

    public PoolBase? Pool { get => _pool; internal set => _pool = value; }

    /// <summary>Runs at every hand-out.</summary>
    public virtual void OnInit() { }

    /// <summary>Runs when the object goes back.</summary>
    public virtual void OnClear() { }

    public void Put()
    {
        if (!IsInPool)
            Pool?.Put2(this);
    }

    /// <summary>Whether the holder who got the object under an id no longer owns it.</summary>
    public bool IsDestroy(int curId) => curId != Id || IsInPool;
}

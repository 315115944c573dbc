/// <summary>A pooled object that gets a new id each time it is taken, so that a holder can detect an outdated reference.</summary>
public abstract class IdType
{
    private int _poolId;
    private bool _isInPool;
    private PoolBase? _pool;

    public int Id { get => _poolId; internal set => _poolId = value; }

    public bool IsInPool { get => _isInPool; internal set => _isInPool = value; }

    public PoolBase? Pool { get => _pool; internal set => _pool = value; }

    /// <summary>Runs when the object is taken from the pool.</summary>
    public virtual void OnInit() { }

    /// <summary>Runs when the object is returned to the pool.</summary>
    public virtual void OnClear() { }

    public void Put()
    {
        if (!IsInPool)
            Pool?.Put2(this);
    }

    /// <summary>Whether the object was returned since it was taken with the given id.</summary>
    public bool IsDestroy(int curId) => curId != Id || IsInPool;
}

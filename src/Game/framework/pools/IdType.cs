/// <summary>A pooled object that gets a new id each time it is taken, so that a holder can detect an outdated reference.</summary>
public abstract class IdType
{
    public int Id { get; internal set; }

    public bool IsInPool { get; internal set; }

    public PoolBase? Pool { get; internal set; }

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

/// <summary>The base of pools for objects of any class.</summary>
public abstract class TypePool : IPool
{
    protected TypePool() => PoolManager.Register(this);

    public virtual string Name => GetType().ToString();

    public abstract int Count { get; }

    public abstract int TotalCount { get; }

    public abstract void Clear();
}

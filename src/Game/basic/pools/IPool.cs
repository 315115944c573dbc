/// <summary>A pool that <see cref="PoolManager"/> can list.</summary>
public interface IPool
{
    string Name { get; }

    /// <summary>The objects that can be taken.</summary>
    int Count { get; }

    /// <summary>All objects that were created.</summary>
    int TotalCount { get; }

    void Clear();
}

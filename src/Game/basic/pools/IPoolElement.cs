namespace Pool.Protocol;

/// <summary>An element that a static pool hands out with a consecutive id.</summary>
public interface IPoolElement
{
    /// <summary>-1 while the element has none.</summary>
    long PoolEntityId { get; }

    void SetPoolEntityId(long id);

    void Clear();
}

/// <summary>A pool that the registry of pools can list.</summary>
public interface IPool
{
    string Name { get; }

    /// <summary>Objects that wait.</summary>
    int Count { get; }

    /// <summary>Objects ever made.</summary>
    int TotalCount { get; }

    void Clear();
}

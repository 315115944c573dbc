namespace as3;

/// <summary>An object that a pool can hold.</summary>
public interface IPoolItem
{
    void Relese();
}

/// <summary>A pool of reusable objects; the last one returned is reused first.</summary>
public class ObjectPool<T>(Action<T, object?[]>? init, Action<T>? reset, int initialBufferSize) where T : class, IPoolItem
{
    public readonly List<T> _store = new(initialBufferSize);

    public T Get(params object?[] args) => Take(_store.Count - 1, args);

    /// <summary>Prefers the first match, otherwise returns any object.</summary>
    public T Get(Predicate<T> predicate, params object?[] args)
    {
        var index = _store.Count == 0 ? -1 : _store.FindIndex(predicate);
        return Take(index < 0 || _store[index] is null ? _store.Count - 1 : index, args);
    }

    public void Store(T item)
    {
        _store.Add(item);
        reset?.Invoke(item);
    }

    public void Clear()
    {
        foreach (var item in _store)
            item.Relese();
        _store.Clear();
    }

    private T Take(int index, object?[] args)
    {
        if (index < 0)
            return (T)Activator.CreateInstance(typeof(T), args)!;
        var item = _store[index];
        _store.RemoveAt(index);
        init?.Invoke(item, args);
        return item;
    }
}

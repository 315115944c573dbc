namespace KX.Basic;

public partial class Map<TKey, TValue>
{
    public delegate TValue _AppendFunc(TValue current, TValue value);

    public delegate TValue _AppendFunc<TAppend>(TValue current, TAppend value);

    public event Action<TKey, TValue>? OnAdd;

    /// <summary>The value of a known key was replaced.</summary>
    public event Action<TKey, TValue>? OnSet;

    /// <summary>A key was removed, or would have been if it had existed.</summary>
    public event Action<TKey>? OnDel;

    public event Action? OnClear;

    /// <summary>The value of a key was added, replaced or removed; raised before the specific event.</summary>
    public event Action<TKey>? OnChange;

    public virtual TValue this[TKey key]
    {
        get => _pairs[key];
        set
        {
            if (!_pairs.ContainsKey(key))
            {
                Add(key, value);
                return;
            }
            _pairs[key] = value;
            OnChange?.Invoke(key);
            OnSet?.Invoke(key, value);
        }
    }

    public virtual void Add(TKey key, TValue value)
    {
        _pairs.Add(key, value);
        if (_keepsKeyOrder)
            KeySeq.Add(key);
        OnChange?.Invoke(key);
        OnAdd?.Invoke(key, value);
    }

    /// <summary>The value of a key; a missing one is added with the type's default.</summary>
    public TValue? Ensure(TKey key) => EnsureDefault(key, default!);

    public TValue EnsureDefault(TKey key, TValue defaultValue)
    {
        if (!_pairs.ContainsKey(key))
            Add(key, defaultValue);
        return _pairs[key];
    }

    public virtual bool Remove(TKey key)
    {
        var removed = _pairs.Remove(key);
        if (removed && _keepsKeyOrder)
            KeySeq.RemoveItem(key);
        OnChange?.Invoke(key);
        OnDel?.Invoke(key);
        return removed;
    }

    /// <summary>As <see cref="Remove"/>, but without events for a missing key.</summary>
    public bool SafeRemove(TKey key) => _pairs.ContainsKey(key) && Remove(key);

    public virtual void Clear()
    {
        _pairs.Clear();
        _keySeq?.Clear();
        OnClear?.Invoke();
    }

    public Map<TKey, TValue> RemoveAll(Func<TKey, TValue, bool>? predicate)
    {
        if (predicate is null)
            return this;
        foreach (var key in _pairs.Where(pair => predicate(pair.Key, pair.Value)).Select(pair => pair.Key).ToArray())
            Remove(key);
        return this;
    }

    /// <summary>Combines a value with the present one, or stores it if there is none.</summary>
    public Map<TKey, TValue> AppendValue(TKey key, TValue value, _AppendFunc? append) =>
        Store(key, append is not null && _pairs.TryGetValue(key, out var current) ? append(current, value) : value);

    /// <summary>Combines something with the present value, or with an initial one.</summary>
    public Map<TKey, TValue> AppendValue<TAppend>(TKey key, TAppend appendValue, TValue init, _AppendFunc<TAppend>? append) =>
        Store(key, append is null ? init : append(GetIfExist(key, init), appendValue));

    public void ClearEvents()
    {
        OnAdd = OnSet = null;
        OnDel = OnChange = null;
        OnClear = null;
    }

    private Map<TKey, TValue> Store(TKey key, TValue value)
    {
        this[key] = value;
        // Raised once more, after the specific event.
        OnChange?.Invoke(key);
        return this;
    }
}

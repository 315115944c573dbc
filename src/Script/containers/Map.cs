/*
 * Hides the changing members of Dictionary with versions that raise events and keep an optional
 * sequence of keys up to date. The indexer, Add, Remove and Clear change the dictionary first,
 * then the sequence, then raise the events, so handlers see the finished change. The other methods
 * change the map through these four. Because the members are hidden and not overridden, a call
 * through a Dictionary variable raises no events and leaves the key sequence as it was.
 */
namespace as3;

/// <summary>A dictionary that raises an event for every change and, if asked to, keeps the insertion order of its keys.</summary>
public class Map<K, V> : Dictionary<K, V> where K : notnull
{
    // Null if the map doesn't keep the order of its keys.
    private readonly Seq<K>? _keySeq;

    public delegate V _AppendFunc(V stored, V added);
    public delegate V _AppendFunc<TAppend>(V stored, TAppend added);

    public event Action<K, V>? OnAdd;
    public event Action<K, V>? OnSet;
    public event Action<K>? OnDel;
    public event Action? OnClear;

    /// <summary>Raised before the event that says what changed.</summary>
    public event Action<K>? OnChange;

    public Map()
    {
    }

    public Map(bool cacheKeySeq) : this(0, cacheKeySeq)
    {
    }

    public Map(int capacity, bool cacheKeySeq) : base(capacity) => _keySeq = cacheKeySeq ? [] : null;

    /// <summary>
    /// The base constructor copies the entries first, so Keys is already filled here; no events are
    /// raised.
    /// </summary>
    public Map(IDictionary<K, V> origin, bool cacheKeySeq) : base(origin) => _keySeq = cacheKeySeq ? [.. Keys] : null;

    public virtual new V this[K key]
    {
        get => base[key];
        set
        {
            if (!ContainsKey(key))
            {
                Add(key, value);
                // Add has raised the events for a new key, so OnSet is left to existing keys.
                // Those also keep their place in the order.
                return;
            }
            base[key] = value;
            OnChange?.Invoke(key);
            OnSet?.Invoke(key, value);
        }
    }

    /// <summary>The keys in insertion order if the map keeps it, otherwise a copy in any order.</summary>
    public virtual Seq<K> KeySeq => _keySeq ?? [.. Keys];

    public Seq<V> ValueSeq => [.. Values];

    public Map<K, V> Clone
    {
        get
        {
            // The copy has no event handlers and doesn't keep the key order, even if this map
            // does.
            var copy = new Map<K, V>();
            ForEachPairs((key, value) => copy[key] = value);
            return copy;
        }
    }

    /// <summary>
    /// Doesn't store the default, unlike EnsureDefault.
    /// </summary>
    public V GetIfExist(K key, V defaultValue) => TryGetValue(key, out var value) ? value : defaultValue;

    public int GetCount() => Count;

    public V Ensure(K key) => EnsureDefault(key, default!);

    public V EnsureDefault(K key, V defaultValue)
    {
        if (!ContainsKey(key))
            Add(key, defaultValue);
        // Read again because handlers of the events that Add raises may have replaced the value.
        return this[key];
    }

    public virtual new void Add(K key, V value)
    {
        // Throws on a duplicate key before the sequence or the events are touched.
        base.Add(key, value);
        _keySeq?.Add(key);
        OnChange?.Invoke(key);
        OnAdd?.Invoke(key, value);
    }

    /// <summary>Removes a key; raises the events even if it is missing.</summary>
    public virtual new bool Remove(K key)
    {
        var present = base.Remove(key);
        if (present)
            _keySeq?.RemoveItem(key);
        OnChange?.Invoke(key);
        OnDel?.Invoke(key);
        return present;
    }

    /// <summary>
    /// Raises no events for a missing key, unlike Remove.
    /// </summary>
    public bool SafeRemove(K key) => ContainsKey(key) && Remove(key);

    public virtual new void Clear()
    {
        base.Clear();
        _keySeq?.Clear();
        // Clearing raises just this event, not OnDel or OnChange for the keys.
        OnClear?.Invoke();
    }

    public Map<K, V> RemoveAll(Func<K, V, bool>? predicate)
    {
        if (predicate is null)
            return this;
        // The keys are listed first, so the predicate has seen the whole map before anything is
        // removed and handlers can't disturb the enumeration.
        foreach (var key in this.Where(pair => predicate(pair.Key, pair.Value)).Select(pair => pair.Key).ToList())
            Remove(key);
        return this;
    }

    public void ClearEvents()
    {
        OnAdd = null;
        OnSet = null;
        OnDel = null;
        OnChange = null;
        OnClear = null;
    }

    /// <summary>Combines the value with the stored one.</summary>
    public Map<K, V> AppendValue(K key, V value, _AppendFunc? combine)
    {
        // With addition, a stored 2 and a value of 3 give 5; without a stored value or a function,
        // the 3 is stored as it is.
        if (combine is not null && TryGetValue(key, out var stored))
            value = combine(stored, value);
        return Store(key, value);
    }

    /// <summary>Combines the value with the stored one, or with the initial one.</summary>
    public Map<K, V> AppendValue<TAppend>(K key, TAppend appendValue, V init, _AppendFunc<TAppend>? combine) =>
        Store(key, combine is null ? init : combine(GetIfExist(key, init), appendValue));

    public bool Exists(Func<K, V, bool>? predicate) => predicate is not null && this.Any(pair => predicate(pair.Key, pair.Value));

    public bool HasAny(Func<K, V, bool>? predicate) => Exists(predicate);

    /// <summary>
    /// True for an empty map, as no pair fails the predicate.
    /// </summary>
    public bool HasEvery(Func<K, V, bool> predicate) => !Exists((key, value) => !predicate(key, value));

    public bool HasNone(Func<K, V, bool> predicate) => !Exists((key, value) => predicate(key, value));

    public void ForEachPairs(Action<K, V>? action)
    {
        if (action is null)
            return;
        if (_keySeq is not null)
            for (var i = 0; i < _keySeq.Length; i++)
                action(_keySeq[i], this[_keySeq[i]]);
        else
            foreach (var (key, value) in this)
                action(key, value);
    }

    public override string ToString()
    {
        var text = new StringBuilder("[[\"Map\"]");
        foreach (var key in KeySeq)
            text.Append($", {{\"{TextOf(key)}\" : \"{TextOf(this[key])}\"}}");
        return text.Append(']').ToString();
    }

    private static string TextOf(object? value) => value is null ? "" : TextForm.Of(value);

    private Map<K, V> Store(K key, V value)
    {
        this[key] = value;
        // The indexer has already raised OnChange, so handlers are called twice: before OnAdd or
        // OnSet, and again after it.
        OnChange?.Invoke(key);
        return this;
    }
}

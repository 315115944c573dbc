using System.Collections;
using System.Diagnostics.CodeAnalysis;
using System.Text;

namespace KX.Basic;

/// <summary>A dictionary that raises events when it changes, and can keep its keys in the order in which they were added.</summary>
public partial class Map<TKey, TValue> : IReadOnlyDictionary<TKey, TValue> where TKey : notnull
{
    private readonly Dictionary<TKey, TValue> _pairs;
    private readonly bool _keepsKeyOrder;
    private Seq<TKey>? _keySeq;

    public Map() => _pairs = [];

    public Map(bool cacheKeySeq) : this(0, cacheKeySeq) { }

    public Map(int capacity, bool cacheKeySeq)
    {
        _pairs = new(capacity);
        _keepsKeyOrder = cacheKeySeq;
    }

    public Map(IEnumerable<KeyValuePair<TKey, TValue>> origin, bool cacheKeySeq)
    {
        _pairs = new(origin);
        _keepsKeyOrder = cacheKeySeq;
        if (cacheKeySeq)
            _keySeq = new(_pairs.Keys);
    }

    public int Count => _pairs.Count;

    public IEnumerable<TKey> Keys => _pairs.Keys;

    public IEnumerable<TValue> Values => _pairs.Values;

    /// <summary>The keys. If the map keeps their order, this is its own list, which callers must not change.</summary>
    public virtual Seq<TKey> KeySeq => _keepsKeyOrder ? _keySeq ??= [] : new(_pairs.Keys);

    public Seq<TValue> ValueSeq => new(_pairs.Values);

    /// <summary>The same pairs without listeners and without the order of keys.</summary>
    public Map<TKey, TValue> Clone
    {
        get
        {
            var copy = new Map<TKey, TValue>();
            ForEachPairs((key, value) => copy[key] = value);
            return copy;
        }
    }

    public int GetCount() => Count;

    public bool ContainsKey(TKey key) => _pairs.ContainsKey(key);

    public bool TryGetValue(TKey key, [MaybeNullWhen(false)] out TValue value) => _pairs.TryGetValue(key, out value);

    public TValue GetIfExist(TKey key, TValue defaultValue) => _pairs.TryGetValue(key, out var value) ? value : defaultValue;

    public bool Exists(Func<TKey, TValue, bool>? predicate) => predicate is not null && !HasNone(predicate);

    public bool HasAny(Func<TKey, TValue, bool>? predicate) => Exists(predicate);

    public bool HasEvery(Func<TKey, TValue, bool> predicate)
    {
        foreach (var (key, value) in _pairs)
            if (!predicate(key, value))
                return false;
        return true;
    }

    public bool HasNone(Func<TKey, TValue, bool> predicate)
    {
        foreach (var (key, value) in _pairs)
            if (predicate(key, value))
                return false;
        return true;
    }

    /// <summary>Calls back for every pair. The callback may add and remove pairs only if the map keeps the order of its keys.</summary>
    public void ForEachPairs(Action<TKey, TValue>? action)
    {
        if (action is null)
            return;
        if (!_keepsKeyOrder)
        {
            foreach (var (key, value) in _pairs)
                action(key, value);
            return;
        }
        for (var index = 0; index < KeySeq.Count; index++)
            action(KeySeq[index], this[KeySeq[index]]);
    }

    public override string ToString()
    {
        var text = new StringBuilder("[[\"Map\"]");
        foreach (var key in KeySeq)
            text.Append($", {{\"{key}\" : \"{this[key]}\"}}");
        return text.Append(']').ToString();
    }

    public IEnumerator<KeyValuePair<TKey, TValue>> GetEnumerator() => _pairs.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}

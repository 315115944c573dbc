using System.Collections;

namespace as3;

/// <summary>The scripts' sparse array: a store keyed by whole numbers whose length is its highest index plus one.</summary>
public partial class Array : IList
{
    public const int CASEINSENSITIVE = 1;
    public const int DESCENDING = 2;
    public const int UNIQUESORT = 4;
    public const int RETURNINDEXEDARRAY = 8;
    public const int NUMERIC = 16;

    public static readonly object defaultValue = FlashCore.undefined;

    // Walks its entries in the order in which their indexes were first stored, also after removals.
    private OrderedDictionary<int, object?> dic = [];
    private int _endIndex = -1;

    // Whether an enumerator may be using the store.
    private bool isWalked;

    public delegate void forDelegate(object? i, object? rest);
    public delegate object? filterDelegate(object? obj, object? rest);
    public delegate object? mapDelegate(object? obj, object? rest);
    public delegate int sortFun(object? a, object? b);

    public Array()
    {
    }

    public Array(object? obj) => push(obj);

    public Array(object? obj, params object?[] param)
    {
        push(obj);
        push(param);
    }

    public static Array FromNativeArray(System.Array nativeArray)
    {
        var array = new Array();
        foreach (var item in nativeArray)
            array.push(item);
        return array;
    }

    /// <summary>A slot that holds nothing reads as undefined; writing past the end moves the end.</summary>
    public virtual object? this[int index]
    {
        get => dic.TryGetValue(index, out var value) ? value : defaultValue;
        set
        {
            _endIndex = System.Math.Max(_endIndex, index);
            dic[index] = value;
        }
    }

    public object? this[string index]
    {
        get => TryIndex(index, out var i) ? this[i] : defaultValue;
        set
        {
            if (TryIndex(index, out var i))
                this[i] = value;
        }
    }

    public object? this[object index]
    {
        get => index is int i ? this[i] : this[TextForm.Of(index)];
        set
        {
            if (index is int i)
                this[i] = value;
            else
                this[TextForm.Of(index)] = value;
        }
    }

    public int length => Length;

    public int Length
    {
        get => _endIndex + 1;
        set
        {
            _endIndex = value - 1;
            Keep(dic.Where(slot => slot.Key < value));
        }
    }

    public virtual int Count => Length;

    public ICollection<int> Keys => Walk().Keys;
    public ICollection<object?> Values => Walk().Values;

    public virtual object SyncRoot => ((ICollection)dic).SyncRoot;
    public virtual bool IsSynchronized => false;
    public virtual bool IsReadOnly => throw new NotImplementedException();
    public virtual bool IsFixedSize => throw new NotImplementedException();

    public virtual IEnumerator GetEnumerator() => new ArrayEnum(Walk());

    public virtual void CopyTo(System.Array array, int index) => ((ICollection)dic).CopyTo(array, index);

    private static bool TryIndex(string text, out int index) =>
        int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out index);

    // A new store, so that enumerators of the old one can go on.
    private void Keep(IEnumerable<KeyValuePair<int, object?>> slots)
    {
        var kept = new OrderedDictionary<int, object?>();
        foreach (var (index, value) in slots)
            kept.Add(index, value);
        Replace(kept);
    }

    private void Replace(OrderedDictionary<int, object?> store)
    {
        dic = store;
        isWalked = false;
    }

    private OrderedDictionary<int, object?> Walk()
    {
        isWalked = true;
        return dic;
    }
}

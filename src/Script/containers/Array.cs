/*
 * Stores values by integer index in a dictionary and tracks the highest index separately, so holes
 * count towards the length without taking up a slot. Whatever changes one of the two must keep the
 * other in step. Enumerated hands out the dictionary and sets a flag that makes removeAt build a
 * new one instead of removing in place; Replace swaps in the new one and resets the flag.
 */
using System.Collections;

namespace as3;

/// <summary>The scripts' sparse array: a dictionary with integer keys, whose length is the highest index plus one.</summary>
public partial class Array : IList
{
    public const int CASEINSENSITIVE = 1;
    public const int DESCENDING = 2;
    public const int UNIQUESORT = 4;
    public const int RETURNINDEXEDARRAY = 8;
    public const int NUMERIC = 16;

    /// <summary>
    /// Returned for a hole, so that it can be told from a stored null.
    /// </summary>
    public static readonly object defaultValue = FlashCore.undefined;

    // Ordered: enumerates the slots in insertion order, even after removals.
    private OrderedDictionary<int, object?> _slots = [];
    /// <summary>
    /// The highest index, or -1 if the array is empty. The slot there may be a hole after Length
    /// has been raised.
    /// </summary>
    private int _endIndex = -1;

    // Whether an enumerator may be using the dictionary.
    private bool _isEnumerated;

    public delegate void forDelegate(object? i, object? rest);
    public delegate object? filterDelegate(object? obj, object? rest);
    public delegate object? mapDelegate(object? obj, object? rest);
    public delegate int sortFun(object? a, object? b);

    public Array()
    {
    }

    /// <summary>
    /// Takes a native array as a single value, whereas FromNativeArray gives each element a slot of
    /// its own.
    /// </summary>
    public Array(object? value) => push(value);

    public Array(object? value, params object?[] more)
    {
        push(value);
        push(more);
    }

    public static Array FromNativeArray(System.Array nativeArray)
    {
        var array = new Array();
        foreach (var item in nativeArray)
            array.push(item);
        return array;
    }

    /// <summary>An empty slot reads as undefined; writing past the end extends the array.</summary>
    public virtual object? this[int index]
    {
        get => _slots.TryGetValue(index, out var value) ? value : defaultValue;
        set
        {
            // Writing at 5 with a length of 2 makes the length 6 and leaves holes at 2 to 4. A
            // negative index is stored but doesn't count towards the length.
            _endIndex = System.Math.Max(_endIndex, index);
            _slots[index] = value;
        }
    }

    public object? this[string index]
    {
        get => TryIndex(index, out var i) ? this[i] : defaultValue;
        set
        {
            // Text that isn't an integer is ignored on writing and gives undefined on reading.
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
            // Lowering the length from 5 to 2 keeps slots 0 and 1; raising it just adds holes at
            // the end.
            ReplaceBy(_slots.Where(slot => slot.Key < value));
        }
    }

    public virtual int Count => Length;

    public ICollection<int> Keys => Enumerated().Keys;
    public ICollection<object?> Values => Enumerated().Values;

    public virtual object SyncRoot => ((ICollection)_slots).SyncRoot;
    public virtual bool IsSynchronized => false;
    public virtual bool IsReadOnly => throw new NotImplementedException();
    public virtual bool IsFixedSize => throw new NotImplementedException();

    public virtual IEnumerator GetEnumerator() => new ArrayEnum(Enumerated());

    public virtual void CopyTo(System.Array array, int index) => ((ICollection)_slots).CopyTo(array, index);

    private static bool TryIndex(string text, out int index) =>
        int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out index);

    // Creates a new dictionary, so that enumerators of the old one stay valid.
    private void ReplaceBy(IEnumerable<KeyValuePair<int, object?>> slots)
    {
        var kept = new OrderedDictionary<int, object?>();
        // The source may be a lazy query over the current dictionary, so that one must stay
        // untouched until the copy is complete.
        foreach (var (index, value) in slots)
            kept.Add(index, value);
        Replace(kept);
    }

    private void Replace(OrderedDictionary<int, object?> store)
    {
        _slots = store;
        _isEnumerated = false;
    }

    private OrderedDictionary<int, object?> Enumerated()
    {
        _isEnumerated = true;
        return _slots;
    }
}

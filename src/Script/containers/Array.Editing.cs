/*
 * Edits the slot dictionary and the end index together, since the length comes from the end index
 * and not from the number of slots. push and insertAt write in place, while a removal that must
 * shift slots builds a new dictionary through ReplaceBy, so that open enumerators keep the old
 * one. splice and several IList methods are built on push, insertAt, removeAt and indexOf. Code
 * that can't work with a hole reads through Filled, which throws.
 */
namespace as3;

/// <summary>Adds, removes, moves and finds slots.</summary>
public partial class Array
{
    /// <summary>Appends after the end and returns the index of the last slot.</summary>
    public int push(params object?[]? values)
    {
        // A bare null argument becomes the params array itself, so it is stored here as one null
        // slot.
        if (values is null)
            this[_endIndex + 1] = null;
        else
            foreach (var value in values)
                this[_endIndex + 1] = value;
        return _endIndex;
    }

    public int pushRange(IDictionary<int, object?> store)
    {
        // The keys are dropped, so holes close and the values follow the order of the dictionary,
        // not of its keys.
        foreach (var (_, value) in store)
            this[_endIndex + 1] = value;
        return _endIndex;
    }

    public int pushRange(Array source) => pushRange(source._slots);

    public object? pop()
    {
        if (_endIndex == -1)
            throw new Exception($"数组为空，无法使用pop(), dic.Count = {_slots.Count}");
        return removeAt(_endIndex);
    }

    /// <summary>
    /// Unlike pop, which throws, an empty array gives null.
    /// </summary>
    public object? shift() => _endIndex == -1 ? null : removeAt(0);

    /// <summary>Inserts the values at the front and returns the new length.</summary>
    public int unshift(params object?[] values)
    {
        var moved = new OrderedDictionary<int, object?>();
        for (var i = 0; i < values.Length; i++)
            moved[i] = values[i];
        // Sorting by key makes the insertion order match the indexes again. With one new value,
        // slots 0 and 1 move to 1 and 2; negative indexes stay where they are.
        foreach (var (index, value) in _slots.OrderBy(slot => slot.Key))
            moved[index < 0 ? index : index + values.Length] = value;
        Replace(moved);
        _endIndex += values.Length;
        return Length;
    }

    /// <summary>Inserts the element at the index; the slots from there on move up, holes included.</summary>
    public void insertAt(int index, object? element)
    {
        index = System.Math.Max(index, 0);
        // Runs from the top down so that each slot is copied before it is overwritten. For a hole,
        // the slot above is removed, which moves the hole up too.
        for (var i = _endIndex; i >= index; i--)
            if (_slots.TryGetValue(i, out var value))
                _slots[i + 1] = value;
            else
                _slots.Remove(i + 1);
        _slots[index] = element;
        // With an end index of 2, inserting at 1 gives 3, while inserting at 5 gives 5 and leaves
        // holes at 3 and 4.
        _endIndex = System.Math.Max(_endIndex + 1, index);
    }

    /// <summary>Removes a slot and closes the gap; does nothing if the slot is empty.</summary>
    public object? removeAt(int index)
    {
        if (!_slots.TryGetValue(index, out var removed))
            return defaultValue;
        // The last slot needs no shifting and can go in place, unless an enumerator may be reading
        // the dictionary. Otherwise a copy is built: removing 1 from slots 0, 1 and 2 keeps 0 and
        // turns 2 into 1.
        if (index == _endIndex && !_isEnumerated)
            _slots.Remove(index);
        else
            ReplaceBy(_slots.Where(slot => slot.Key != index).Select(slot => slot.Key > index ? new(slot.Key - 1, slot.Value) : slot));
        _endIndex--;
        return removed;
    }

    /// <summary>Replaces a range by the values and returns the removed ones; removing also closes all holes.</summary>
    public Array splice(int startIndex, int deleteCount, params object?[] values)
    {
        if (deleteCount < 0)
            throw new Exception("Array splice deleteCount is uint.");
        // A negative start counts from the end: -2 with a length of 5 gives 3.
        var start = startIndex < 0 ? startIndex + Length : startIndex;
        var removed = new Array();
        if (deleteCount > 0)
        {
            // The sum is a long because start plus a large deleteCount can overflow an int.
            var end = System.Math.Min((long)start + deleteCount, int.MaxValue);
            var kept = new List<object?>();
            foreach (var (index, value) in _slots)
                if (index >= start && index < end)
                    removed.push([value]);
                else
                    kept.Add(value);
            Clear();
            push([.. kept]);
        }
        // Removing 2 slots at 1 from a, b, c, d and inserting x leaves a, d and then a, x, d. A
        // start still below 0 inserts at the front.
        for (var i = 0; i < values.Length; i++)
            insertAt(System.Math.Max(start, 0) + i, values[i]);
        return removed;
    }

    public Array slice(int startIndex, int endIndex)
    {
        var part = new Array();
        // Both bounds are capped by the number of filled slots, and Filled throws on a hole within
        // them.
        for (var i = System.Math.Min(startIndex, _slots.Count); i < System.Math.Min(endIndex, _slots.Count); i++)
            part.push([Filled(i)]);
        return part;
    }

    public Array concat(params object?[] values)
    {
        var all = new Array { _endIndex = _endIndex };
        all.ReplaceBy(_slots);
        foreach (var value in values)
        {
            // Each value must itself be an Array; anything else fails in the cast instead of being
            // appended as an element.
            var other = (Array)(value ?? throw new NullReferenceException());
            foreach (var (index, item) in other._slots)
                all._slots.Add(index + all._endIndex + 1, item);
            // Advancing by the other array's full length preserves its holes: slots 0 and 2
            // appended to a length of 2 become 2 and 4, and the length becomes 5.
            all._endIndex += other._endIndex + 1;
        }
        return all;
    }

    public Array reverse()
    {
        // With five slots this swaps 0 with 4 and 1 with 3, then the middle one with itself.
        for (var i = 0; i <= _endIndex / 2; i++)
            (_slots[i], _slots[_endIndex - i]) = (Filled(_endIndex - i), Filled(i));
        return this;
    }

    /// <summary>The first slot with an equal value of the same type. <paramref name="fromIndex"/> is ignored.</summary>
    public int indexOf(object? searchElement, int fromIndex = 0)
    {
        if (searchElement is null)
            return -1;
        for (var i = 0; i <= _endIndex; i++)
            if (_slots.TryGetValue(i, out var value) && value!.GetType() == searchElement.GetType() && value.Equals(searchElement))
                return i;
        return -1;
    }

    /// <summary>The last slot with the same object. <paramref name="fromIndex"/> is ignored.</summary>
    public int lastIndexOf(object? searchElement, int fromIndex = int.MaxValue)
    {
        if (searchElement is null)
            return -1;
        for (var i = _endIndex; i >= 0; i--)
            if (_slots.TryGetValue(i, out var value) && value!.GetType() == searchElement.GetType() && ReferenceEquals(value, searchElement))
                return i;
        return -1;
    }

    public void forEach(forDelegate callback)
    {
        for (var i = 0; i < _slots.Count; i++)
            callback(this[i], null);
    }

    /// <summary>Returns the callback's result for each slot; doesn't filter.</summary>
    public Array filter(filterDelegate callback)
    {
        var results = new Array();
        for (var i = 0; i < _slots.Count; i++)
            results.push([callback(this[i], null)]);
        return results;
    }

    public Array map(mapDelegate callback, object? thisObject = null)
    {
        var results = new Array();
        // Goes through the filled slots in insertion order and skips holes. Marking the dictionary
        // lets the callback remove slots, but adding one breaks the enumeration.
        foreach (var (_, value) in Enumerated())
            results.push([callback(value, null)]);
        return results;
    }

    public virtual int Add(object? value)
    {
        push([value]);
        // Returns the new length, not the index that push gives.
        return Length;
    }

    public virtual bool Contains(object? value) => _slots.ContainsValue(value);

    public virtual void Clear()
    {
        // Empties the dictionary in place, so open enumerators see the change, unlike with
        // ReplaceBy.
        _slots.Clear();
        _endIndex = -1;
    }

    public virtual int IndexOf(object? value) => indexOf(value);

    public virtual void Insert(int index, object? value) => insertAt(index, value);

    public virtual void Remove(object? value) => removeAt(indexOf(value));

    public virtual void RemoveAt(int index) => removeAt(index);

    private object? Filled(int index) => _slots.TryGetValue(index, out var value)
        ? value
        : throw new KeyNotFoundException($"Nothing is at index {index}.");
}

using System.Collections;

namespace as3;

/// <summary>Enumerates the indexes of an array from 0, as many as it has filled slots.</summary>
public class ArrayEnum(OrderedDictionary<int, object?> slots) : IEnumerator
{
    private int _index = -1;

    public virtual bool MoveNext() => ++_index < slots.Count;

    public virtual object? Current => slots[_index];

    public virtual void Reset() => _index = -1;
}

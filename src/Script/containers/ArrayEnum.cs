using System.Collections;

namespace as3;

/// <summary>Enumerates the indexes of an array from 0, as many as it has filled slots.</summary>
public class ArrayEnum(OrderedDictionary<int, object?> dic) : IEnumerator
{
    private int _idx = -1;

    public virtual bool MoveNext() => ++_idx < dic.Count;

    public virtual object? Current => dic[_idx];

    public virtual void Reset() => _idx = -1;
}

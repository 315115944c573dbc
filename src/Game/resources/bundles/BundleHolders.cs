using System.Runtime.InteropServices;

/// <summary>The holders of one bundle. A string is reference-counted, or holds once; an object holds once, while it is alive.</summary>
internal sealed class BundleHolders
{
    private readonly Dictionary<string, Holding> _texts = [];
    private readonly List<Holding> _objects = [];

    /// <param name="Count">The number of loads that added it.</param>
    /// <param name="IsCounted">Whether it must be released as often as it was added.</param>
    private record struct Holding(GCKeyStruct Key, int Count, bool IsCounted);

    public bool IsEmpty => _texts.Count == 0 && _objects.Count == 0;

    public void Add(GCKeyStruct key, bool isCounted)
    {
        if (key.name is { } name)
        {
            ref var entry = ref CollectionsMarshal.GetValueRefOrAddDefault(_texts, name, out var isKnown);
            entry = isKnown ? entry with { Count = entry.Count + 1, IsCounted = isCounted } : new(key, 1, isCounted);
        }
        else if (key.GetValue() is { } holder)
        {
            if (Find(holder) is >= 0 and var index)
                CollectionsMarshal.AsSpan(_objects)[index].Count++;
            else
                _objects.Add(new(key, 1, false));
        }
    }

    /// <summary>Removes one holding; without a holder, that of the first object that no longer exists.</summary>
    public void Remove(object? holder)
    {
        if (holder is string name)
        {
            if (_texts.TryGetValue(name, out var entry))
                Set(name, entry, entry.IsCounted ? entry.Count - 1 : 0);
        }
        else if (Find(holder) is >= 0 and var index)
            _objects.RemoveAt(index);
    }

    /// <summary>Removes what was added for a load that has failed.</summary>
    public void TakeBack(object holder)
    {
        if (holder is string name)
        {
            if (_texts.TryGetValue(name, out var entry))
                Set(name, entry, entry.Count - 1);
        }
        else if (Find(holder) is >= 0 and var index && --CollectionsMarshal.AsSpan(_objects)[index].Count == 0)
            _objects.RemoveAt(index);
    }

    public void RemoveGone() => _objects.RemoveAll(holding => holding.Key.IsReleased);

    /// <summary>Removes all holders but those that must be released explicitly.</summary>
    public void RemoveSoft()
    {
        foreach (var (name, entry) in _texts)
            if (!entry.Key.menualReleaseOnly)
                _texts.Remove(name);
        _objects.RemoveAll(holding => !holding.Key.menualReleaseOnly);
    }

    private void Set(string name, Holding entry, int count)
    {
        if (count > 0)
            _texts[name] = entry with { Count = count };
        else
            _texts.Remove(name);
    }

    private int Find(object? holder)
    {
        for (var index = 0; index < _objects.Count; index++)
            if (holder is null ? _objects[index].Key.IsReleased : _objects[index].Key.Is(holder))
                return index;
        return -1;
    }
}

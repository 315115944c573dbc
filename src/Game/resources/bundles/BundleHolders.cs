/// <summary>The holders of one bundle. A string is reference-counted, or holds once; an object holds once, while it is alive.</summary>
internal sealed class BundleHolders
{
    private readonly Dictionary<string, Holding> _texts = [];
    private readonly List<Holding> _objects = [];

    /// <summary>What one key holds, from its first load until its release.</summary>
    public sealed class Holding(GCKeyStruct key)
    {
        public GCKeyStruct Key => key;

        /// <summary>The number of loads that added it.</summary>
        public int Count;

        /// <summary>Whether it must be released as often as it was added.</summary>
        public bool IsCounted;
    }

    public bool IsEmpty => _texts.Count == 0 && _objects.Count == 0;

    /// <returns>The key's holding, or null if its object no longer exists.</returns>
    public Holding? Add(GCKeyStruct key, bool isCounted)
    {
        if (key.GetValue() is not { } holder)
            return null;
        if (Find(holder) is not { } holding)
        {
            holding = new(key);
            if (key.name is { } name)
                _texts[name] = holding;
            else
                _objects.Add(holding);
        }
        holding.Count++;
        holding.IsCounted = isCounted;
        return holding;
    }

    /// <summary>Removes one holding; without a holder, that of the first object that no longer exists.</summary>
    public void Remove(object? holder)
    {
        if (Find(holder) is { } holding && (!holding.IsCounted || --holding.Count == 0))
            Drop(holding);
    }

    /// <summary>Removes what was added for a load that has failed, unless its key was released in the meantime.</summary>
    public void TakeBack(Holding holding)
    {
        if (--holding.Count == 0)
            Drop(holding);
    }

    public void RemoveGone() => _objects.RemoveAll(holding => holding.Key.IsReleased);

    /// <summary>Removes all holders but those that must be released explicitly.</summary>
    public void RemoveSoft()
    {
        foreach (var (name, holding) in _texts)
            if (!holding.Key.menualReleaseOnly)
                _texts.Remove(name);
        _objects.RemoveAll(holding => !holding.Key.menualReleaseOnly);
    }

    private void Drop(Holding holding)
    {
        if (holding.Key.name is not { } name)
            _objects.Remove(holding);
        else if (_texts.GetValueOrDefault(name) == holding)
            _texts.Remove(name);
    }

    private Holding? Find(object? holder)
    {
        if (holder is string name)
            return _texts.GetValueOrDefault(name);
        foreach (var holding in _objects)
            if (holder is null ? holding.Key.IsReleased : holding.Key.Is(holder))
                return holding;
        return null;
    }
}

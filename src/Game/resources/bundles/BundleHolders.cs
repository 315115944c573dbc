using System.Runtime.InteropServices;

/// <summary>Who holds one bundle. Texts are counted, or hold once; objects hold once, as long as they live.</summary>
internal sealed class BundleHolders
{
    private readonly Dictionary<string, Holding> texts = [];
    private readonly List<Holding> objects = [];

    /// <param name="Count">How many loads it was given for.</param>
    /// <param name="IsCounted">It is released as often as it was given.</param>
    private record struct Holding(GCKeyStruct Key, int Count, bool IsCounted);

    public bool IsEmpty => texts.Count == 0 && objects.Count == 0;

    public void Add(GCKeyStruct key, bool isCounted)
    {
        if (key.name is { } name)
        {
            ref var entry = ref CollectionsMarshal.GetValueRefOrAddDefault(texts, name, out var isKnown);
            entry = isKnown ? entry with { Count = entry.Count + 1, IsCounted = isCounted } : new(key, 1, isCounted);
        }
        else if (key.GetValue() is { } holder)
        {
            if (Find(holder) is >= 0 and var index)
                CollectionsMarshal.AsSpan(objects)[index].Count++;
            else
                objects.Add(new(key, 1, false));
        }
    }

    /// <summary>Takes one holding away; of none, the first object that is gone.</summary>
    public void Remove(object? holder)
    {
        if (holder is string name)
        {
            if (texts.TryGetValue(name, out var entry))
                Set(name, entry, entry.IsCounted ? entry.Count - 1 : 0);
        }
        else if (Find(holder) is >= 0 and var index)
            objects.RemoveAt(index);
    }

    /// <summary>Takes away what was given for one load that has failed.</summary>
    public void TakeBack(object holder)
    {
        if (holder is string name)
        {
            if (texts.TryGetValue(name, out var entry))
                Set(name, entry, entry.Count - 1);
        }
        else if (Find(holder) is >= 0 and var index && --CollectionsMarshal.AsSpan(objects)[index].Count == 0)
            objects.RemoveAt(index);
    }

    public void RemoveGone() => objects.RemoveAll(holding => holding.Key.IsReleased);

    /// <summary>Keeps only those that let go by hand.</summary>
    public void RemoveSoft()
    {
        foreach (var (name, entry) in texts)
            if (!entry.Key.menualReleaseOnly)
                texts.Remove(name);
        objects.RemoveAll(holding => !holding.Key.menualReleaseOnly);
    }

    private void Set(string name, Holding entry, int count)
    {
        if (count > 0)
            texts[name] = entry with { Count = count };
        else
            texts.Remove(name);
    }

    private int Find(object? holder)
    {
        for (var index = 0; index < objects.Count; index++)
            if (holder is null ? objects[index].Key.IsReleased : objects[index].Key.Is(holder))
                return index;
        return -1;
    }
}

/// <summary>Who holds one bundle. Texts are counted, or hold once; objects hold once, as long as they live.</summary>
internal sealed class BundleHolders
{
    private readonly Dictionary<string, (GCKeyStruct Key, int Count)> texts = [];
    private readonly List<GCKeyStruct> objects = [];

    public bool IsEmpty => texts.Count == 0 && objects.Count == 0;

    public void Add(GCKeyStruct key, bool isCounted)
    {
        if (key.name is { } name)
        {
            ref var entry = ref System.Runtime.InteropServices.CollectionsMarshal.GetValueRefOrAddDefault(texts, name, out var isKnown);
            if (!isKnown)
                entry = (key, 1);
            else if (isCounted)
                entry.Count++;
        }
        else if (key.GetValue() is { } holder && !objects.Exists(known => known.Is(holder)))
            objects.Add(key);
    }

    /// <summary>Takes one holding away; of none, the first object that is gone.</summary>
    public void Remove(object? holder)
    {
        if (holder is not string name)
        {
            var index = objects.FindIndex(key => holder is null ? key.IsReleased : key.Is(holder));
            if (index >= 0)
                objects.RemoveAt(index);
        }
        else if (texts.TryGetValue(name, out var entry) && entry.Count > 1)
            texts[name] = (entry.Key, entry.Count - 1);
        else
            texts.Remove(name);
    }

    public void RemoveGone() => objects.RemoveAll(key => key.IsReleased);

    /// <summary>Keeps only those that let go by hand.</summary>
    public void RemoveSoft()
    {
        foreach (var (name, entry) in texts)
            if (!entry.Key.menualReleaseOnly)
                texts.Remove(name);
        objects.RemoveAll(key => !key.menualReleaseOnly);
    }
}

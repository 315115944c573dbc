namespace Engine;

/// <summary>Other pictures for the parts of slots. What it doesn't have, the figure takes from its own parts.</summary>
public sealed class Skin(string name)
{
    private readonly SortedList<int, OrderedDictionary<string, Sprite>> slots = [];

    public string Name { get; } = name;

    /// <summary>Every picture with its slot's place in the list and the name under which the slot shows it.</summary>
    public IEnumerable<(int Slot, string Part, Sprite Picture)> Pictures => slots.SelectMany(static slot => slot.Value.Select(part => (slot.Key, part.Key, part.Value)));

    /// <summary>Grows with every change.</summary>
    internal int Version { get; private set; }

    public Sprite? Find(int slot, string part) => slots.TryGetValue(slot, out var parts) && parts.TryGetValue(part, out var picture) ? picture : null;

    public void Set(int slot, string part, Sprite picture)
    {
        if (!slots.TryGetValue(slot, out var parts))
            slots[slot] = parts = [];
        parts[part] = picture;
        Version++;
    }

    public void Remove(int slot, string part)
    {
        if (slots.TryGetValue(slot, out var parts) && parts.Remove(part))
            Version++;
    }

    /// <summary>Takes over all that another skin has, in place of what was there.</summary>
    public void Add(Skin other)
    {
        foreach (var (slot, part, picture) in other.Pictures.ToArray())
            Set(slot, part, picture);
    }

    /// <summary>Removes the pictures that another skin has too.</summary>
    public void Remove(Skin other)
    {
        foreach (var (slot, part, _) in other.Pictures.ToArray())
            Remove(slot, part);
    }
}

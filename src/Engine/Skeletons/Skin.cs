namespace Engine;

/// <summary>Alternative pictures for the parts of slots. Missing ones are taken from the skeleton's own parts.</summary>
public sealed class Skin(string name)
{
    private readonly SortedList<int, OrderedDictionary<string, Sprite>> _slots = [];

    public string Name { get; } = name;

    /// <summary>Every picture with its slot's index and the name of the part in that slot.</summary>
    public IEnumerable<(int Slot, string Part, Sprite Picture)> Pictures => _slots.SelectMany(static slot => slot.Value.Select(part => (slot.Key, part.Key, part.Value)));

    /// <summary>Incremented on every change.</summary>
    internal int Version { get; private set; }

    public Sprite? Find(int slot, string part) => _slots.TryGetValue(slot, out var parts) && parts.TryGetValue(part, out var picture) ? picture : null;

    public void Set(int slot, string part, Sprite picture)
    {
        if (!_slots.TryGetValue(slot, out var parts))
            _slots[slot] = parts = [];
        parts[part] = picture;
        Version++;
    }

    public void Remove(int slot, string part)
    {
        if (_slots.TryGetValue(slot, out var parts) && parts.Remove(part))
            Version++;
    }

    /// <summary>Copies all pictures of another skin, and replaces those with the same slot and name.</summary>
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

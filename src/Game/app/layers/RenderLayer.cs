/// <summary>One layer of the world's sprites, sorted from far to near.</summary>
internal sealed class RenderLayer(int start)
{
    private readonly List<Entry> _entries = [];

    public void Add(ISetSortOrder thing) => _entries.Add(new(thing, 0));

    public void Remove(ISetSortOrder thing)
    {
        // Effects are removed all the time, so the search must not allocate.
        for (var index = 0; index < _entries.Count; index++)
            if (_entries[index].Thing == thing)
            {
                _entries.RemoveAt(index);
                return;
            }
    }

    public void Clear() => _entries.Clear();

    /// <summary>Sorts the entries by depth and assigns their sorting orders. The sort is stable, so that nothing flickers.</summary>
    public void Sort()
    {
        for (var index = 0; index < _entries.Count; index++)
            _entries[index] = _entries[index] with { Depth = _entries[index].Thing.GetPositionZ() };
        // An insertion sort, since the list is nearly sorted from the step before.
        for (var index = 1; index < _entries.Count; index++)
            for (var place = index; place > 0 && IsBehind(_entries[place], _entries[place - 1]); place--)
                (_entries[place], _entries[place - 1]) = (_entries[place - 1], _entries[place]);
        SortTwins();
        for (var index = 0; index < _entries.Count; index++)
            _entries[index].Thing.SetSortOrder(start + index);
    }

    private static bool IsBehind(Entry one, Entry other) => one.Depth > other.Depth;

    /// <summary>Sorts products of equal depth by their creation; other entries among them keep their places.</summary>
    private void SortTwins()
    {
        for (var index = 1; index < _entries.Count; index++)
        {
            if (_entries[index].Thing is not Product)
                continue;
            var place = index;
            for (var other = index - 1; other >= 0 && _entries[other].Depth == _entries[index].Depth; other--)
            {
                if (_entries[other].Thing is not Product made)
                    continue;
                if (!IsOlder((Product)_entries[place].Thing, made))
                    break;
                (_entries[place], _entries[other]) = (_entries[other], _entries[place]);
                place = other;
            }
        }
    }

    private static bool IsOlder(Product one, Product other) =>
        one.produceFrame != other.produceFrame ? one.produceFrame < other.produceFrame : one.produceIndex < other.produceIndex;

    private readonly record struct Entry(ISetSortOrder Thing, float Depth);
}

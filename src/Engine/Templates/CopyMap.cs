using System.Collections;

namespace Engine;

/// <summary>Maps originals to their copies while a tree is copied.</summary>
internal sealed class CopyMap
{
    private static CopyMap? _spare;

    private readonly Dictionary<object, object> _copies = new(ReferenceEqualityComparer.Instance);
    private readonly List<(Component From, Component To)> _settings = [];

    // A created callback may copy another tree meanwhile, so one map isn't enough.
    public static CopyMap Take() => Interlocked.Exchange(ref _spare, null) ?? new();

    public void GiveBack()
    {
        // Clearing the map takes time in proportion to its capacity, which is wasted on a small tree after a large one.
        if (_copies.Count < _copies.Capacity / 8)
            foreach (var original in _copies.Keys)
                _copies.Remove(original);
        else
            _copies.Clear();
        _settings.Clear();
        _spare = this;
    }

    public void Add(object original, object copy) => _copies[original] = copy;

    public void AddSettings(Component from, Component to) => _settings.Add((from, to));

    public void CopySettings()
    {
        foreach (var (from, to) in _settings)
        {
            try
            {
                TypeShape.Of(from.GetType()).Copy(from, to, this);
            }
            catch (Exception failure)
            {
                Log.Exception(new InvalidOperationException($"{from.GetType().Name} on '{from.Name}' can't be copied whole: {failure.Message}", failure));
            }
        }
    }

    /// <summary>The copy of an object in the tree, or the object itself when it is outside.</summary>
    public object? Find(object? original) => original is not null && _copies.TryGetValue(original, out var copy) ? copy : original;

    /// <summary>Copies lists and records with their contents; values that can't be copied are shared.</summary>
    public object? Value(object? original)
    {
        if (original is null or string or Living or Delegate)
            return Find(original);
        if (TypeShape.IsPlain(original.GetType()))
            return original;
        if (_copies.TryGetValue(original, out var known))
            return known;
        if (original is Array array)
        {
            var twin = (Array)array.Clone();
            _copies[original] = twin;
            if (array.Rank == 1 && !TypeShape.IsPlain(array.GetType().GetElementType()!))
                for (var index = 0; index < twin.Length; index++)
                    twin.SetValue(Value(array.GetValue(index)), index);
            return twin;
        }
        var shape = TypeShape.Of(original.GetType());
        if (!shape.CanMake)
            return original;
        var copy = shape.New<object>();
        _copies[original] = copy;
        Fill(original, copy);
        return copy;
    }

    /// <summary>Copies the contents of a list or record into another one.</summary>
    public void Fill(object? from, object? to)
    {
        if (from is null || to is null || ReferenceEquals(from, to))
            return;
        if (from is IDictionary pairs)
        {
            var target = (IDictionary)to;
            target.Clear();
            foreach (DictionaryEntry pair in pairs)
                target[pair.Key] = Value(pair.Value);
        }
        else if (from is IList list)
        {
            var target = (IList)to;
            target.Clear();
            foreach (var item in list)
                target.Add(Value(item));
        }
        else
        {
            TypeShape.Of(from.GetType()).Copy(from, to, this);
        }
    }
}

namespace Engine;

/// <summary>
/// Integers that a double would round are passed to scripts as objects. Returns the same object for the same number as long as it is
/// referenced, so that scripts can use them as keys of tables.
/// </summary>
internal sealed class LargeNumbers
{
    private readonly Dictionary<object, WeakReference<HostObject>> _known = [];
    private int _limit = 1000;

    public HostObject Get(object number, Func<object, HostObject> make)
    {
        if (_known.TryGetValue(number, out var reference) && reference.TryGetTarget(out var host))
            return host;
        if (_known.Count >= _limit)
            DropForgotten();
        host = make(number);
        _known[number] = new(host);
        return host;
    }

    private void DropForgotten()
    {
        foreach (var (number, reference) in _known)
            if (!reference.TryGetTarget(out _))
                _known.Remove(number);
        _limit = Math.Max(_limit, _known.Count * 2);
    }
}

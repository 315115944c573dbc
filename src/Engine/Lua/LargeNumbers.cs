namespace Engine;

/// <summary>
/// Gives whole numbers that a double would round the same object each time, for as long as it is referenced: scripts can use
/// them as keys of tables.
/// </summary>
internal sealed class LargeNumbers
{
    private readonly Dictionary<object, WeakReference<HostObject>> known = [];
    private int limit = 1000;

    public HostObject Get(object number, Func<object, HostObject> make)
    {
        if (known.TryGetValue(number, out var reference) && reference.TryGetTarget(out var host))
            return host;
        if (known.Count >= limit)
            DropForgotten();
        host = make(number);
        known[number] = new(host);
        return host;
    }

    private void DropForgotten()
    {
        foreach (var (number, reference) in known)
            if (!reference.TryGetTarget(out _))
                known.Remove(number);
        limit = Math.Max(limit, known.Count * 2);
    }
}

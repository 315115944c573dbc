namespace KX.Basic;

/// <summary>Two values that belong together, such as an item and its weight.</summary>
public struct Pair<TKey, TValue>(TKey a, TValue b)
{
    public TKey k = a;
    public TValue v = b;

    public override readonly string ToString() => $"{k},{v}";
}

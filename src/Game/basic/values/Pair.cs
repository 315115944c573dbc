namespace KX.Basic;

/// <summary>Two values that belong together, such as an item and its weight.</summary>
public struct Pair<TKey, TValue>(TKey key, TValue value)
{
    public TKey k = key;
    public TValue v = value;

    public override readonly string ToString() => $"{k},{v}";
}

/// <summary>Three values that belong together. The game doesn't use this.</summary>
public struct Pair3<TA, TB, TC>(TA a, TB b, TC c)
{
    public TA a = a;
    public TB b = b;
    public TC c = c;

    public override readonly string ToString() => $"a:{a} b:{b} c:{c}";
}

/// <summary>Four values that belong together. The game doesn't use this.</summary>
public struct Pair4<TA, TB, TC, TD>(TA a, TB b, TC c, TD d)
{
    public TA a = a;
    public TB b = b;
    public TC c = c;
    public TD d = d;

    public readonly TA Item1 => a;
    public readonly TB Item2 => b;
    public readonly TC Item3 => c;
    public readonly TD Item4 => d;

    public override readonly string ToString() => $"a:{a} b:{b} c:{c} d:{d}";
}

/// <summary>Five values that belong together. The game doesn't use this.</summary>
public struct Pair5<TA, TB, TC, TD, TE>(TA a, TB b, TC c, TD d, TE e)
{
    public TA a = a;
    public TB b = b;
    public TC c = c;
    public TD d = d;
    public TE e = e;

    public override readonly string ToString() => $"a:{a} b:{b} c:{c} d:{d} e:{e}";
}

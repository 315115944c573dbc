namespace KX.Basic;

/// <summary>Three values that belong together.</summary>
public struct Pair3<TA, TB, TC>(TA a, TB b, TC c)
{
    public TA a = a;
    public TB b = b;
    public TC c = c;

    public override readonly string ToString() => $"a:{a} b:{b} c:{c}";
}

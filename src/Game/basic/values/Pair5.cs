namespace KX.Basic;

/// <summary>Five values that belong together.</summary>
public struct Pair5<TA, TB, TC, TD, TE>(TA a, TB b, TC c, TD d, TE e)
{
    public TA a = a;
    public TB b = b;
    public TC c = c;
    public TD d = d;
    public TE e = e;

    public override readonly string ToString() => $"a:{a} b:{b} c:{c} d:{d} e:{e}";
}

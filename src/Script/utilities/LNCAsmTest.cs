namespace as3;

/// <summary>Shows that scripts reach this library.</summary>
public class LNCAsmTest
{
    public LNCAsmTest() => Log.Info(F1());

    public int F1() => 3999;
}

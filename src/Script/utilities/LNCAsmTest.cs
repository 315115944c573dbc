namespace as3;

/// <summary>Lets scripts test that they can call this library.</summary>
public class LNCAsmTest
{
    public LNCAsmTest() => Log.Info(F1());

    public int F1() => 3999;
}

namespace Bench;

/// <summary>The arithmetic of the battle and the reading of its formulas.</summary>
public sealed class BasicArea : Area
{
    protected override void Measure()
    {
        const int Rounds = 10_000_000;
        AtMost("basic.safe_multiplication", Nanoseconds(Rounds, Multiply), "ns", 3);
        AtMost("basic.safe_division", Nanoseconds(Rounds, Divide), "ns", 15);
        AtMost("basic.safe_memory", Allocated(() => { Multiply(1000); Divide(1000); }), "bytes", 0);
    }

    // Each calculation depends on the previous result, so that the processor can't run them in parallel.
    private static void Multiply(int count)
    {
        var value = 12345L;
        for (; count > 0; count--)
            value = SafeMath.Multiplication(value, 9999) + 7;
        Sink += value;
    }

    private static void Divide(int count)
    {
        var value = 12345L;
        for (; count > 0; count--)
            value = SafeMath.Division(value, 10001L) + 7;
        Sink += value;
    }
}

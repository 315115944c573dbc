/// <summary>The battle's seeded random generator, with a state for each thread: equal seeds give equal battles on every machine.</summary>
public static class SRandom
{
    [ThreadStatic]
    private static long _state;

    static SRandom() => _state = 1;

    public static void Init(int seed) => _state = seed;

    /// <summary>The next number, 0 to 9999.</summary>
    public static long Next()
    {
        var next = unchecked(_state * 1103515245 + 12345);
        _state = next & 0xFFFF;
        return _state % 10000;
    }

    public static long GetRandSeed() => _state;
}

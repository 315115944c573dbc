namespace KX.Basic;

/// <summary>The shared random generator for everything outside the battle; only tests seed it.</summary>
public class Random : System.Random
{
    private static System.Random _dice = new();

    internal static void Repeat(int seed) => _dice = new(seed);

    /// <summary>A whole number from min to just below max.</summary>
    public static int Range(int min, int max) => _dice.Next(min, max);

    public static float Range(float min, float max) => (max - min) * (float)_dice.NextDouble() + min;

    /// <summary>How many of n tries succeed, each with chance p.</summary>
    public static int Binomial(int n, float p)
    {
        var hits = 0;
        for (var count = 0; count < n; count++)
            if (_dice.NextDouble() < p)
                hits++;
        return hits;
    }
}

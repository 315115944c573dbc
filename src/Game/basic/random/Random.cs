namespace KX.Basic;

/// <summary>The shared random numbers of everything outside the battle; only tests repeat their sequence.</summary>
public class Random : System.Random
{
    private static System.Random Dice = new();

    internal static void Repeat(int seed) => Dice = new(seed);

    /// <summary>A whole number from min to just below max.</summary>
    public static int Range(int min, int max) => Dice.Next(min, max);

    public static float Range(float min, float max) => (max - min) * (float)Dice.NextDouble() + min;

    /// <summary>How many of n tries succeed, each with chance p.</summary>
    public static int Binomial(int n, float p)
    {
        var hits = 0;
        for (var count = 0; count < n; count++)
            if (Dice.NextDouble() < p)
                hits++;
        return hits;
    }
}

namespace as3;

/// <summary>Random numbers for scripts and visuals; battle logic never uses them.</summary>
public class Random : System.Random
{
    public static readonly Random r = new();

    public static double Range() => r.NextDouble();

    /// <summary>An integer from min (inclusive) to max (exclusive).</summary>
    public static int Range(int min, int max) => r.Next(min, max);

    public static float Range(float min, float max) => (max - min) * (float)r.NextDouble() + min;

    /// <summary>How many of n tries succeed.</summary>
    public static int Binomial(int n, double p)
    {
        var hits = 0;
        for (var i = 0; i < n; i++)
            if (r.NextDouble() < p)
                hits++;
        return hits;
    }
}

namespace as3;

/// <summary>Chance for scripts and for what a player sees; battles never draw from it.</summary>
public class Random : System.Random
{
    public static readonly Random r = new();

    public static double Range() => r.NextDouble();

    /// <summary>A whole number from min up to, not including, max.</summary>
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

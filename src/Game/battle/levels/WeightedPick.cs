/// <summary>Weighted random choice. Each call draws one random number.</summary>
internal static class WeightedPick
{
    /// <summary>The first candidate whose cumulative weight reaches the drawn number, or null.</summary>
    public static T? From<T>(List<T> candidates, Func<T, int> weight) where T : class
    {
        var total = 0L;
        foreach (var candidate in candidates)
            total += weight(candidate);
        var draw = total * SafeMath.RandomSN() / 10000;
        var sum = 0L;
        foreach (var candidate in candidates)
        {
            sum += weight(candidate);
            if (sum >= draw)
                return candidate;
        }
        return null;
    }
}

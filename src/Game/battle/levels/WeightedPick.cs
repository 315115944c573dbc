/// <summary>Draws one of several candidates by weight, with one number of the battle's generator.</summary>
internal static class WeightedPick
{
    /// <summary>The first candidate whose running sum reaches the draw, or none.</summary>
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

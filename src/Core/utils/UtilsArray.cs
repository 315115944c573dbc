namespace QV.Core.Utils;

/// <summary>The test whether a list changed.</summary>
public static class UtilsArray
{
    /// <summary>Strict keeps the order and ignores case; otherwise the order is free and case counts.</summary>
    public static bool Diff(List<string>? current, List<string>? next, bool strict = false)
    {
        if (current == null || next == null)
            return current != next;
        if (current.Count != next.Count)
            return true;
        return strict
            ? !current.Zip(next).All(pair => string.Equals(pair.First ?? "", pair.Second ?? "", StringComparison.OrdinalIgnoreCase))
            : !current.Order(StringComparer.Ordinal).Zip(next.Order(StringComparer.Ordinal)).All(pair => !UtilsString.Diff(pair.First, pair.Second));
    }

    /// <summary>The same for records, of which strict keeps the order.</summary>
    public static bool Diff<TElement>(List<TElement>? current, List<TElement>? next, bool strict = false) where TElement : IEquatable<TElement>
    {
        if (current == null || next == null)
            return current != next;
        if (current.Count != next.Count)
            return true;
        if (strict)
            return !current.Zip(next).All(pair => CompareElement(pair.First, pair.Second));
        // Records need not have an order, so each one looks for its like.
        var left = next.ToList();
        return !current.TrueForAll(element => left.FindIndex(other => CompareElement(element, other)) is >= 0 and var index && RemoveAt(left, index));
    }

    public static bool CompareElement<TElement>(TElement? first, TElement? second) where TElement : IEquatable<TElement> =>
        first != null && second != null ? first.Equals(second) : first == null && second == null;

    private static bool RemoveAt<T>(List<T> list, int index)
    {
        list.RemoveAt(index);
        return true;
    }
}

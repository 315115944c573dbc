namespace QV.Core.Utils;

/// <summary>Compares lists.</summary>
public static class UtilsArray
{
    /// <summary>Whether two lists differ. Strict compares in order and ignores case; otherwise case matters, but not order.</summary>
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

    /// <summary>The same for records; strict compares in order.</summary>
    public static bool Diff<TElement>(List<TElement>? current, List<TElement>? next, bool strict = false) where TElement : IEquatable<TElement>
    {
        if (current == null || next == null)
            return current != next;
        if (current.Count != next.Count)
            return true;
        if (strict)
            return !current.Zip(next).All(pair => CompareElement(pair.First, pair.Second));
        // Records can't always be sorted, so each one is searched for.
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

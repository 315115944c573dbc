namespace QV.Core.Utils;

/// <summary>Compares lists.</summary>
public static class UtilsArray
{
    /// <summary>Whether two lists differ. Strict compares in order and ignores case; otherwise case matters, but not order.</summary>
    public static bool Diff(List<string>? current, List<string>? next, bool strict = false)
    {
        if (current == null || next == null)
            return current != next;
        var (first, second) = (current.Select(text => text ?? ""), next.Select(text => text ?? ""));
        return strict
            ? !first.SequenceEqual(second, StringComparer.OrdinalIgnoreCase)
            : !first.Order(StringComparer.Ordinal).SequenceEqual(second.Order(StringComparer.Ordinal));
    }

    /// <summary>The same for records; strict compares in order.</summary>
    public static bool Diff<TElement>(List<TElement>? current, List<TElement>? next, bool strict = false) where TElement : IEquatable<TElement>
    {
        if (current == null || next == null)
            return current != next;
        if (strict || current.Count != next.Count)
            return !current.SequenceEqual(next);
        // Records can't always be sorted, so each one is searched for.
        var left = next.ToList();
        return !current.TrueForAll(left.Remove);
    }

    public static bool CompareElement<TElement>(TElement? first, TElement? second) where TElement : IEquatable<TElement> =>
        EqualityComparer<TElement>.Default.Equals(first, second);
}

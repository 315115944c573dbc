namespace QV.Core.Utils;

/// <summary>The test whether a list changed.</summary>
public static class UtilsArray
{
    /// <summary>Strict keeps the order and ignores case; otherwise the order is free and case counts.</summary>
    public static bool Diff(List<string>? iCurList, List<string>? iDstList, bool iStrict = false) =>
        iStrict
            ? Differs(iCurList, iDstList, false, (a, b) => string.Equals(a ?? "", b ?? "", StringComparison.OrdinalIgnoreCase))
            : Differs(iCurList, iDstList, true, (a, b) => !UtilsString.Diff(a, b));

    public static bool Diff<TElement>(List<TElement>? iCurList, List<TElement>? iDstList, bool iStrict = false) where TElement : IEquatable<TElement> =>
        Differs(iCurList, iDstList, !iStrict, CompareElement);

    public static bool CompareElement<TElement>(TElement? iCurElement, TElement? iDstElement) where TElement : IEquatable<TElement> =>
        iCurElement != null && iDstElement != null ? iCurElement.Equals(iDstElement) : iCurElement == null && iDstElement == null;

    private static bool Differs<T>(List<T>? current, List<T>? wanted, bool sorted, Func<T, T, bool> same)
    {
        if (current == null || wanted == null)
            return current != wanted;
        if (current.Count != wanted.Count)
            return true;
        return sorted
            ? !current.Order().Zip(wanted.Order()).All(pair => same(pair.First, pair.Second))
            : !current.Zip(wanted).All(pair => same(pair.First, pair.Second));
    }
}

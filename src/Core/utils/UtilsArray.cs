namespace QV.Core.Utils;

/// <summary>The test whether a list changed.</summary>
public static class UtilsArray
{
    /// <summary>Strict keeps the order and ignores case; otherwise the order is free and case counts.</summary>
    public static bool Diff(List<string>? iCurList, List<string>? iDstList, bool iStrict = false)
    {
        if (iCurList == null || iDstList == null)
            return iCurList != iDstList;
        if (iCurList.Count != iDstList.Count)
            return true;
        return iStrict
            ? !iCurList.Zip(iDstList).All(pair => string.Equals(pair.First ?? "", pair.Second ?? "", StringComparison.OrdinalIgnoreCase))
            : !iCurList.Order(StringComparer.Ordinal).Zip(iDstList.Order(StringComparer.Ordinal)).All(pair => !UtilsString.Diff(pair.First, pair.Second));
    }

    /// <summary>The same for records, of which strict keeps the order.</summary>
    public static bool Diff<TElement>(List<TElement>? iCurList, List<TElement>? iDstList, bool iStrict = false) where TElement : IEquatable<TElement>
    {
        if (iCurList == null || iDstList == null)
            return iCurList != iDstList;
        if (iCurList.Count != iDstList.Count)
            return true;
        if (iStrict)
            return !iCurList.Zip(iDstList).All(pair => CompareElement(pair.First, pair.Second));
        // Records need not have an order, so each one looks for its like.
        var left = iDstList.ToList();
        return !iCurList.TrueForAll(element => left.FindIndex(other => CompareElement(element, other)) is >= 0 and var index && RemoveAt(left, index));
    }

    public static bool CompareElement<TElement>(TElement? iCurElement, TElement? iDstElement) where TElement : IEquatable<TElement> =>
        iCurElement != null && iDstElement != null ? iCurElement.Equals(iDstElement) : iCurElement == null && iDstElement == null;

    private static bool RemoveAt<T>(List<T> list, int index)
    {
        list.RemoveAt(index);
        return true;
    }
}

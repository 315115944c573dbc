namespace QV.Core.Extend;

/// <summary>Orders a sequence by a key in a direction chosen at run time.</summary>
public static class EnumerableEx
{
    public static IOrderedEnumerable<TSource> Order<TSource, TKey>(this IEnumerable<TSource> iSource, Func<TSource, TKey> iSelector, bool iAscending) =>
        iAscending ? iSource.OrderBy(iSelector) : iSource.OrderByDescending(iSelector);

    public static IOrderedEnumerable<TSource> ThenBy<TSource, TKey>(this IOrderedEnumerable<TSource> iSource, Func<TSource, TKey> iSelector, bool iAscending) =>
        iAscending ? iSource.ThenBy(iSelector) : iSource.ThenByDescending(iSelector);
}

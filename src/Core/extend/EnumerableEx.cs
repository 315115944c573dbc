namespace QV.Core.Extend;

/// <summary>Orders a sequence by a key in a direction chosen at run time.</summary>
public static class EnumerableEx
{
    public static IOrderedEnumerable<TSource> Order<TSource, TKey>(this IEnumerable<TSource> source, Func<TSource, TKey> selector, bool ascending) =>
        ascending ? source.OrderBy(selector) : source.OrderByDescending(selector);

    public static IOrderedEnumerable<TSource> ThenBy<TSource, TKey>(this IOrderedEnumerable<TSource> source, Func<TSource, TKey> selector, bool ascending) =>
        ascending ? source.ThenBy(selector) : source.ThenByDescending(selector);
}

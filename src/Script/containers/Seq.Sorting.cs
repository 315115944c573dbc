namespace as3;

/// <summary>Two sorts: `sort` is a stable merge sort, `SortBy` an unstable quicksort.</summary>
public partial class Seq<T>
{
    public void sort(Comparison<T> comparison)
    {
        if (Count == 1)
            return;
        var sorted = MergeSort(this, comparison).ToList();
        base.Clear();
        AddRange(sorted);
    }

    public static List<T> MergeSort(List<T> source, Comparison<T> comparison)
    {
        if (source.Count < 2)
            return source;
        var half = source.Count / 2;
        var left = MergeSort(source.GetRange(0, half), comparison);
        var right = MergeSort(source.GetRange(half, source.Count - half), comparison);
        var merged = new List<T>(source.Count);
        int l = 0, r = 0;
        while (l < left.Count && r < right.Count)
            merged.Add(comparison(left[l], right[r]) <= 0 ? left[l++] : right[r++]);
        merged.AddRange(left.Skip(l));
        merged.AddRange(right.Skip(r));
        return merged;
    }

    public Seq<T> SortBy(Comparison<T> comparison) => Clone.SortByX(comparison);

    public Seq<T> SortBy(Func<T, IComparable> selector) => Clone.SortByX(selector);

    public Seq<T> SortByX(Comparison<T> comparison)
    {
        QuickSort(comparison, 0, LastIndex);
        return this;
    }

    public Seq<T> SortByX(Func<T, IComparable> selector) => SortByX((a, b) => selector(a).CompareTo(selector(b)));

    public void QuickSort(Comparison<T> comparison, int left, int right)
    {
        if (left >= right)
            return;
        var pivot = this[(left + right) >> 1];
        int i = left - 1, j = right + 1;
        while (true)
        {
            do i++; while (comparison(this[i], pivot) < 0);
            do j--; while (comparison(this[j], pivot) > 0);
            if (i >= j)
                break;
            Swap(i, j);
        }
        QuickSort(comparison, left, i - 1);
        QuickSort(comparison, j + 1, right);
    }

    public void Swap(int indexA, int indexB) => (this[indexA], this[indexB]) = (this[indexB], this[indexA]);
}

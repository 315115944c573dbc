/*
 * Sorts, reverses, deduplicates and randomly picks from a Seq. Both SortBy forms sort a clone
 * through SortByX, and the key form of SortByX turns the key into a comparison, so the work ends
 * up in QuickSort. Shuffle, RandItems and Reversal rearrange a clone too, while Rand and its
 * variants read this list directly.
 */
namespace KX.Basic;

public partial class Seq<T>
{
    public Seq<T> SortBy(Comparison<T> comparison) => Clone.SortByX(comparison);

    public Seq<T> SortBy<TKey>(Func<T, TKey> keyOf) => Clone.SortByX(keyOf);

    public Seq<T> SortByX(Comparison<T> comparison)
    {
        QuickSort(comparison, 0, Count - 1);
        return this;
    }

    /// <summary>
    /// keyOf runs twice per comparison, so it has to be cheap and give the same key for the same
    /// item.
    /// </summary>
    public Seq<T> SortByX<TKey>(Func<T, TKey> keyOf) => SortByX((a, b) => Comparer<TKey>.Default.Compare(keyOf(a), keyOf(b)));

    /// <summary>Sorts a range of the list. The order of equal items depends on this exact algorithm, so it must not change.</summary>
    public void QuickSort(Comparison<T> comparison, int left, int right)
    {
        if (left >= right)
            return;
        // [3, 1, 2] has pivot 1: 3 and 1 are swapped, the scans cross at low 1 and high 0, and
        // 0..0 and 1..2 are sorted next.
        var pivot = this[(left + right) >> 1];
        var low = left - 1;
        var high = right + 1;
        while (true)
        {
            // Needs no bounds check while the comparison is consistent: the pivot, and later the
            // swapped items, stop both scans.
            do
                low++;
            while (comparison(this[low], pivot) < 0);
            do
                high--;
            while (comparison(this[high], pivot) > 0);
            if (low >= high)
                break;
            Swap(low, high);
        }
        QuickSort(comparison, left, low - 1);
        QuickSort(comparison, high + 1, right);
    }

    public Seq<T> Reversal
    {
        get
        {
            var turned = Clone;
            turned.Reverse();
            return turned;
        }
    }

    public Seq<T> Shuffle => RandItems(Count);

    /// <summary>The items, rotated to the left.</summary>
    public Seq<T> Scroll(int offset) => Parse(Count, index => this[(offset + index) % Count]);

    /// <summary>
    /// Add returns false for a repeat, so the first of equal items stays: [2, 1, 2] gives [2, 1].
    /// </summary>
    public Seq<T> Unique => Filter(new HashSet<T>().Add);

    public Seq<TResult> Distinct<TResult>(Func<T, TResult> selector) => Map(selector).Unique;

    public T Rand => Count > 0 ? this[Random.Range(0, Count)] : throw new ArgumentOutOfRangeException(null, "Rand Method Cannot Apply To Seq(0) .");

    public T? RandOrDefault => Count == 0 ? default : Rand;

    public T RandItem(T defaultValue) => Count == 0 ? defaultValue : Rand;

    /// <summary>The given number of random items, without repetition and in random order.</summary>
    public Seq<T> RandItems(int count)
    {
        var mixed = Clone;
        for (var index = 0; index < Count; index++)
            mixed.Swap(index, Random.Range(0, Count));
        return mixed.Left(count);
    }
}

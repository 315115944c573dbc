/*
 * Walks a Seq to call back, transform, filter, fold, pair up or group its items. Filter and Remove
 * clone the list and hand over to the X method, which deletes through RemoveAll and returns the
 * same list for chaining. DoSeq and DoSeqRemover_Reg share _markedItems: a callback marks items by
 * index, and the pass deletes them at its end. MergeBy builds on Classify, which itself runs
 * through DoSeq.
 */
namespace KX.Basic;

public partial class Seq<T>
{
    /// <summary>
    /// Created at the first mark, then emptied and reused by later passes.
    /// </summary>
    private List<T>? _markedItems;

    /// <summary>Calls back for every item, also those added meanwhile, then removes what <see cref="DoSeqRemover_Reg"/> has marked.</summary>
    public Seq<T> DoSeq(Action<T> action)
    {
        // Count is read again at each step, which lets the callback append items; a foreach would
        // throw.
        for (var index = 0; index < Count; index++)
            action(this[index]);
        if (_markedItems is { Count: > 0 } marked)
        {
            // Deleting waits until here because a removal during the loop would shift the
            // following items and the indices used for marking.
            RemoveAll(marked.Contains);
            marked.Clear();
        }
        return this;
    }

    /// <summary>
    /// This overload leaves marks alone; they wait for the next pass of the other one.
    /// </summary>
    public Seq<T> DoSeq(Action<T, int> actionWithCount)
    {
        for (var index = 0; index < Count; index++)
            actionWithCount(this[index], index);
        return this;
    }

    /// <summary>Marks an item, and all equal to it, for removal at the end of the running pass.</summary>
    public void DoSeqRemover_Reg(int index)
    {
        var item = this[index];
        _markedItems ??= new(Count);
        if (!_markedItems.Contains(item))
            _markedItems.Add(item);
    }

    public Seq<T> Do(Func<Seq<T>, Seq<T>> operation) => operation(Clone);

    public Seq<T> DoX(Func<Seq<T>, Seq<T>> operation)
    {
        // The result is dropped, so the operation has to change the list in place: SortByX takes
        // effect, SortBy doesn't.
        operation(this);
        return this;
    }

    public Seq<TResult> Map<TResult>(Func<T, TResult> selector)
    {
        var results = new Seq<TResult>();
        foreach (var item in this)
            results.Add(selector(item));
        return results;
    }

    public Seq<T> Filter(Func<T, bool> predicate) => Clone.FilterX(predicate);

    public Seq<T> Remove(Func<T, bool> predicate) => Clone.RemoveX(predicate);

    public Seq<T> FilterX(Func<T, bool> predicate)
    {
        RemoveAll(item => !predicate(item));
        return this;
    }

    public Seq<T> RemoveX(Func<T, bool> predicate)
    {
        RemoveAll(item => predicate(item));
        return this;
    }

    public Seq<T> RemoveX(IEnumerable<T> items)
    {
        RemoveAll(items.Contains);
        return this;
    }

    public TResult Reduce<TResult>(Func<TResult, T, TResult> reduce, TResult initValue)
    {
        foreach (var item in this)
            initValue = reduce(initValue, item);
        return initValue;
    }

    public T Reduce(Func<T, T, T> reduce)
    {
        // An empty list has no start value to return; a single item comes back without a call of
        // reduce.
        if (Count == 0)
            throw new InvalidOperationException("Seq: Cannot apply reduce to a empty array without initValue");
        var result = this[0];
        for (var index = 1; index < Count; index++)
            result = reduce(result, this[index]);
        return result;
    }

    public Seq<TResult> MergeWith<TOther, TResult>(Func<T, TOther, TResult> merge, IReadOnlyList<TOther> other) =>
        Seq<TResult>.Parse(Math.Min(Count, other.Count), index => merge(this[index], other[index]));

    public Seq<TResult> MergeWith<TFirst, TSecond, TResult>(Func<T, TFirst, TSecond, TResult> merge, IReadOnlyList<TFirst> firstList, IReadOnlyList<TSecond> secondList) =>
        Seq<TResult>.Parse(
            Math.Min(Count, Math.Min(firstList.Count, secondList.Count)),
            index => merge(this[index], firstList[index], secondList[index]));

    public Seq<T> MergeWithX<TOther>(Func<T, TOther, T> merge, IReadOnlyList<TOther> other)
    {
        for (var index = 0; index < Count && index < other.Count; index++)
            this[index] = merge(this[index], other[index]);
        return this;
    }

    /// <summary>Groups the items by the text or the hash code of the classifier's result.</summary>
    public Map<string, Seq<T>> Classify<TClass>(Func<T, TClass> classifier, bool hashCodeKey = false)
    {
        var classes = new Map<string, Seq<T>>();
        // This is a full DoSeq pass, so marks still pending on this list are carried out at its
        // end.
        DoSeq(item =>
        {
            var value = classifier(item);
            // A null result or null text goes under the key "". Values with the same text or hash
            // share a group, even if they aren't equal.
            var key = (hashCodeKey ? value?.GetHashCode().ToString() : value?.ToString()) ?? "";
            if (!classes.TryGetValue(key, out var members))
                classes.Add(key, members = []);
            members.Add(item);
        });
        return classes;
    }

    /// <summary>Groups the items and reduces each group to one item.</summary>
    public Seq<T> MergeBy<TClass>(Func<T, TClass> classifier, Func<T, T, T> reduce)
    {
        var merged = new Seq<T>();
        // Classify makes a group just when it has an item for it, so Reduce never gets an empty
        // one.
        foreach (var members in Classify(classifier, true).Values)
            merged.Add(members.Reduce(reduce));
        return merged;
    }

    /// <summary>Splits the list into rows of equal length; an incomplete last row is left out.</summary>
    public Seq<Seq<T>> Partition(int rowLength)
    {
        // Math.Abs throws for int.MinValue, hence the detour. A negative length counts like the
        // positive one: 7 items with -3 give 7 / 3 = 2 rows, from 0 and 3, and the seventh item is
        // left out.
        var length = rowLength == int.MinValue ? int.MaxValue : Math.Abs(rowLength);
        return Seq<Seq<T>>.Parse(length == 0 ? 0 : Count / length, row => Sub(row * length, length));
    }
}

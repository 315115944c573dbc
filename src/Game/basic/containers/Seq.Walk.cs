namespace KX.Basic;

public partial class Seq<T>
{
    private List<T>? _doSeqRemover;

    /// <summary>Calls back for every item, also those added meanwhile, then removes what <see cref="DoSeqRemover_Reg"/> has marked.</summary>
    public Seq<T> DoSeq(Action<T> action)
    {
        for (var index = 0; index < Count; index++)
            action(this[index]);
        if (_doSeqRemover is { Count: > 0 } marked)
        {
            RemoveAll(marked.Contains);
            marked.Clear();
        }
        return this;
    }

    public Seq<T> DoSeq(Action<T, int> actionWithCount)
    {
        for (var index = 0; index < Count; index++)
            actionWithCount(this[index], index);
        return this;
    }

    /// <summary>Marks an item, and all equal to it, for removal at the end of the running pass.</summary>
    public void DoSeqRemover_Reg(int i)
    {
        var item = this[i];
        _doSeqRemover ??= new(Count);
        if (!_doSeqRemover.Contains(item))
            _doSeqRemover.Add(item);
    }

    public Seq<T> Do(Func<Seq<T>, Seq<T>> SeqFunc) => SeqFunc(Clone);

    public Seq<T> DoX(Func<Seq<T>, Seq<T>> f)
    {
        f(this);
        return this;
    }

    public Seq<TResult> Map<TResult>(Func<T, TResult> mapFunc)
    {
        var results = new Seq<TResult>();
        foreach (var item in this)
            results.Add(mapFunc(item));
        return results;
    }

    public Seq<T> Filter(Func<T, bool> predFn) => Clone.FilterX(predFn);

    public Seq<T> Remove(Func<T, bool> predFn) => Clone.RemoveX(predFn);

    public Seq<T> FilterX(Func<T, bool> predFn)
    {
        RemoveAll(item => !predFn(item));
        return this;
    }

    public Seq<T> RemoveX(Func<T, bool> predFn)
    {
        RemoveAll(item => predFn(item));
        return this;
    }

    public Seq<T> RemoveX(IEnumerable<T> seq)
    {
        RemoveAll(seq.Contains);
        return this;
    }

    public TResult Reduce<TResult>(Func<TResult, T, TResult> reduceFunc, TResult initValue)
    {
        foreach (var item in this)
            initValue = reduceFunc(initValue, item);
        return initValue;
    }

    public T Reduce(Func<T, T, T> reduceFunc)
    {
        if (Count == 0)
            throw new InvalidOperationException("Seq: Cannot apply reduce to a empty array without initValue");
        var result = this[0];
        for (var index = 1; index < Count; index++)
            result = reduceFunc(result, this[index]);
        return result;
    }

    public Seq<TResult> MergeWith<TOther, TResult>(Func<T, TOther, TResult> f, IReadOnlyList<TOther> s) =>
        Seq<TResult>.Parse(Math.Min(Count, s.Count), index => f(this[index], s[index]));

    public Seq<TResult> MergeWith<TFirst, TSecond, TResult>(Func<T, TFirst, TSecond, TResult> fnAdd3, IReadOnlyList<TFirst> seqTarget1, IReadOnlyList<TSecond> seqTarget2) =>
        Seq<TResult>.Parse(
            Math.Min(Count, Math.Min(seqTarget1.Count, seqTarget2.Count)),
            index => fnAdd3(this[index], seqTarget1[index], seqTarget2[index]));

    public Seq<T> MergeWithX<TOther>(Func<T, TOther, T> f, IReadOnlyList<TOther> s)
    {
        for (var index = 0; index < Count && index < s.Count; index++)
            this[index] = f(this[index], s[index]);
        return this;
    }

    /// <summary>Groups the items by the text or the hash code of the classifier's result.</summary>
    public Map<string, Seq<T>> Classify<TClass>(Func<T, TClass> classifier, bool hashCodeKey = false)
    {
        var classes = new Map<string, Seq<T>>();
        DoSeq(item =>
        {
            var value = classifier(item);
            var key = (hashCodeKey ? value?.GetHashCode().ToString() : value?.ToString()) ?? "";
            if (!classes.TryGetValue(key, out var members))
                classes.Add(key, members = []);
            members.Add(item);
        });
        return classes;
    }

    /// <summary>Groups the items and reduces each group to one item.</summary>
    public Seq<T> MergeBy<TClass>(Func<T, TClass> classifier, Func<T, T, T> reduceFunc)
    {
        var merged = new Seq<T>();
        foreach (var members in Classify(classifier, true).Values)
            merged.Add(members.Reduce(reduceFunc));
        return merged;
    }

    /// <summary>Splits the list into rows of equal length; an incomplete last row is left out.</summary>
    public Seq<Seq<T>> Partition(int rowLength)
    {
        var length = rowLength == int.MinValue ? int.MaxValue : Math.Abs(rowLength);
        return Seq<Seq<T>>.Parse(length == 0 ? 0 : Count / length, row => Sub(row * length, length));
    }
}

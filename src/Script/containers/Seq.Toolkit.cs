namespace as3;

/// <summary>Loops, searches, aggregation, and new sequences derived from this one.</summary>
public partial class Seq<T>
{
    private static readonly Func<T, T> Same = item => item;

    private List<T>? _marked;

    public string join(string? joinObj) => string.Join(joinObj, this.Select(item => TextForm.Of(item)));

    public bool HasEvery(Predicate<T> predicate) => !Any(item => !predicate(item));

    public bool HasNone(Predicate<T> predicate) => !Any(predicate);

    public bool HasAny(Predicate<T> predicate) => Any(predicate ?? throw new NullReferenceException());

    public int AmountOf(Predicate<T> predicate) => Reduce((amount, item) => predicate(item) ? amount + 1 : amount, 0);

    public double Frequency(Predicate<T> predicate) => (double)AmountOf(predicate) / Count;

    public int GetCount() => Count;

    public T FirstMatch(Predicate<T> predicate, T defaultValue) => FirstMatch(predicate, Same, defaultValue);

    public ReturnType FirstMatch<ReturnType>(Predicate<T> predicate, Func<T, ReturnType> convert, ReturnType defaultValue)
    {
        for (var i = 0; i < Count; i++)
            if (predicate(this[i]))
                return convert(this[i]);
        return defaultValue;
    }

    /// <summary>Searches from the end down to the second element; scripts rely on the first one being skipped.</summary>
    public T LastMatch(Predicate<T> predicate, T defaultValue) => LastMatch(predicate, Same, defaultValue);

    public ReturnType LastMatch<ReturnType>(Predicate<T> predicate, Func<T, ReturnType> convert, ReturnType defaultValue)
    {
        for (var i = LastIndex; i > 0; i--)
            if (predicate(this[i]))
                return convert(this[i]);
        return defaultValue;
    }

    public ReturnType Reduce<ReturnType>(Func<ReturnType, T, ReturnType> reduce, ReturnType initValue)
    {
        for (var i = 0; i < Count; i++)
            initValue = reduce(initValue, this[i]);
        return initValue;
    }

    public T Reduce(Func<T, T, T> reduce, T initValue) => Reduce<T>(reduce, initValue);

    public T Reduce(Func<T, T, T> reduce)
    {
        if (IsEmpty)
            throw new Exception("Seq: Cannot apply reduce to a empty array without initValue");
        var result = First;
        for (var i = 1; i < Count; i++)
            result = reduce(result, this[i]);
        return result;
    }

    /// <summary>Calls the action on each element, then removes the elements marked for removal.</summary>
    public Seq<T> DoSeq(Action<T> action)
    {
        for (var i = 0; i < Count; i++)
            action(this[i]);
        RemoveMarked();
        return this;
    }

    public Seq<T> DoSeq(Action<T, int> actionWithCount)
    {
        for (var i = 0; i < Count; i++)
            actionWithCount(this[i], i);
        return this;
    }

    public Seq<T> Do(Func<Seq<T>, Seq<T>> edit) => edit(Clone);

    /// <summary>Marks the value at an index, and all equal ones, for removal at the end of the loop.</summary>
    public void DoSeqRemover_Reg(int index)
    {
        _marked ??= new(Count);
        if (!_marked.Contains(this[index]))
            _marked.Add(this[index]);
    }

    public Seq<T> Map(Func<T, T> convert) => Map<T>(convert);

    public Seq<ReturnType> Map<ReturnType>(Func<T, ReturnType> convert)
    {
        var results = new Seq<ReturnType>();
        for (var i = 0; i < Count; i++)
            results.Add(convert(this[i]));
        return results;
    }

    public Seq<T> Filter(Predicate<T> predicate)
    {
        var results = new Seq<T>();
        for (var i = 0; i < Count; i++)
            if (predicate(this[i]))
                results.Add(this[i]);
        return results;
    }

    public Seq<T> Remove(Predicate<T> predicate) => Filter(item => !predicate(item));

    public Seq<T> Unique => new Seq<T>().Append(this);

    public Seq<T> Reversal
    {
        get
        {
            var copy = Clone;
            copy.Reverse();
            return copy;
        }
    }

    public Seq<T> Shuffle
    {
        get
        {
            var copy = Clone;
            for (var i = 0; i < Count; i++)
                copy.Swap(i, as3.Random.Range(0, Count));
            return copy;
        }
    }

    /// <summary>A rotated copy that starts with the element at the given index.</summary>
    public Seq<T> Scroll(int start)
    {
        var results = new Seq<T>();
        for (var i = 0; i < Count; i++)
            results.Add(GetItem((start + i) % Count));
        return results;
    }

    public Seq<T> Distinct(Func<T, T> convert) => Map(convert).Unique;

    /// <summary>Splits the sequence into rows of the given length; drops an incomplete last row.</summary>
    public Seq<Seq<T>> Partition(int rowLength)
    {
        var rows = new Seq<Seq<T>>();
        var row = new Seq<T>();
        for (var i = 0; i < Count; i++)
        {
            row.Add(this[i]);
            if (rowLength == 0 || (i + 1) % rowLength != 0)
                continue;
            rows.Add(row);
            row = [];
        }
        return rows;
    }

    public Seq<T> RandItems(int count)
    {
        var places = new Seq<int>();
        for (var i = 0; i < Count; i++)
            places.Add(i);
        return places.Shuffle.Left(count).Map(place => this[place]);
    }

    public Seq<object?> ToObjectSeq() => Map<object?>(item => item);

    /// <summary>Groups the elements by the text or the hash code of their keys.</summary>
    public Map<string, Seq<T>> Classify(Func<T, IComparable> classifier, bool hashCodeKey)
    {
        var classes = new Map<string, Seq<T>>();
        DoSeq(item =>
        {
            var key = classifier(item) ?? throw new NullReferenceException();
            var name = TextForm.Of(hashCodeKey ? key.GetHashCode() : key);
            classes.EnsureDefault(name, []).Add(item);
        });
        return classes;
    }

    /// <summary>Reduces each group of elements to one.</summary>
    public Seq<T> MergeBy(Func<T, IComparable> classifier, Func<T, T, T> reduce)
    {
        var merged = new Seq<T>();
        foreach (var (_, group) in Classify(classifier, true))
            merged.Add(group.Reduce(reduce));
        return merged;
    }

    public Seq<ReturnType> MergeWith<ReturnType>(Func<T, T, ReturnType> merge, Seq<T> other) => MergeWith<T, ReturnType>(merge, other);

    public Seq<ReturnType> MergeWith<TargetType, ReturnType>(Func<T, TargetType, ReturnType> merge, Seq<TargetType> seqTarget)
    {
        var results = new Seq<ReturnType>();
        for (int i = 0, n = System.Math.Min(Count, seqTarget.Count); i < n; i++)
            results.Add(merge(this[i], seqTarget[i]));
        return results;
    }

    public Seq<ReturnType> MergeWith<TargetType1, TargetType2, ReturnType>(
        Func<T, TargetType1, TargetType2, ReturnType> merge, Seq<TargetType1> seqTarget1, Seq<TargetType2> seqTarget2)
    {
        var results = new Seq<ReturnType>();
        for (int i = 0, n = System.Math.Min(Count, System.Math.Min(seqTarget1.Count, seqTarget2.Count)); i < n; i++)
            results.Add(merge(this[i], seqTarget1[i], seqTarget2[i]));
        return results;
    }

    private bool Any(Predicate<T> test)
    {
        for (var i = 0; i < Count; i++)
            if (test(this[i]))
                return true;
        return false;
    }

    private void RemoveMarked()
    {
        if (_marked is not { Count: > 0 } removed)
            return;
        RemoveX(removed);
        removed.Clear();
    }
}

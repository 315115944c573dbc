namespace KX.Basic;

public partial class Seq<T>
{
    public bool HasEvery(Func<T, bool> predicate) => !HasAny(item => !predicate(item));

    public bool HasNone(Func<T, bool> predicate) => !HasAny(predicate);

    public bool HasAny(Func<T, bool> predicate)
    {
        foreach (var item in this)
            if (predicate(item))
                return true;
        return false;
    }

    public int AmountOf(Func<T, bool> predicate)
    {
        var amount = 0;
        foreach (var item in this)
            if (predicate(item))
                amount++;
        return amount;
    }

    /// <summary>The share of matching items; NaN for an empty list.</summary>
    public double Frequency(Func<T, bool> predicate) => AmountOf(predicate) / (double)Count;

    public T FirstMatch(Func<T, bool> predicate, T defaultValue) => FirstMatch(predicate, item => item, defaultValue);

    public TResult FirstMatch<TResult>(Func<T, bool> predicate, Func<T, TResult> convert, TResult defaultValue)
    {
        foreach (var item in this)
            if (predicate(item))
                return convert(item);
        return defaultValue;
    }

    public T LastMatch(Func<T, bool> predicate, T defaultValue) => LastMatch(predicate, item => item, defaultValue);

    public TResult LastMatch<TResult>(Func<T, bool> predicate, Func<T, TResult> convert, TResult defaultValue)
    {
        for (var index = Count - 1; index >= 0; index--)
            if (predicate(this[index]))
                return convert(this[index]);
        return defaultValue;
    }
}

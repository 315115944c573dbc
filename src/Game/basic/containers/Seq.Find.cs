namespace KX.Basic;

public partial class Seq<T>
{
    public bool HasEvery(Func<T, bool> predFn) => !HasAny(item => !predFn(item));

    public bool HasNone(Func<T, bool> predFn) => !HasAny(predFn);

    public bool HasAny(Func<T, bool> predFn)
    {
        foreach (var item in this)
            if (predFn(item))
                return true;
        return false;
    }

    public int AmountOf(Func<T, bool> predFn)
    {
        var amount = 0;
        foreach (var item in this)
            if (predFn(item))
                amount++;
        return amount;
    }

    /// <summary>The share of matching items; NaN for an empty list.</summary>
    public double Frequency(Func<T, bool> predFn) => AmountOf(predFn) / (double)Count;

    public T FirstMatch(Func<T, bool> predFn, T defaultValue) => FirstMatch(predFn, item => item, defaultValue);

    public TResult FirstMatch<TResult>(Func<T, bool> predFn, Func<T, TResult> convertFunc, TResult defaultValue)
    {
        foreach (var item in this)
            if (predFn(item))
                return convertFunc(item);
        return defaultValue;
    }

    public T LastMatch(Func<T, bool> predFn, T defaultValue) => LastMatch(predFn, item => item, defaultValue);

    public TResult LastMatch<TResult>(Func<T, bool> predFn, Func<T, TResult> convertFunc, TResult defaultValue)
    {
        for (var index = Count - 1; index >= 0; index--)
            if (predFn(this[index]))
                return convertFunc(this[index]);
        return defaultValue;
    }
}

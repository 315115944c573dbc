namespace KX.Basic;

public partial class Seq<T>
{
    public bool IsEmpty => Count < 1;

    public int LastIndex => Count - 1;

    public T First => this[0];
    public T Second => this[1];
    public T Third => this[2];
    public T The4th => this[3];
    public T Last => this[Count - 1];

    public T? FirstOrDefault => GetIfExist(0, default!);
    public T? SecondOrDefault => GetIfExist(1, default!);
    public T? ThirdOrDefault => GetIfExist(2, default!);
    public T? The4thOrDefault => GetIfExist(3, default!);
    public T? LastOrDefault => GetIfExist(Count - 1, default!);

    public int GetCount() => Count;

    public T GetItem(int index) => this[index];

    public bool TryGet(int index, out T? item)
    {
        var exists = (uint)index < (uint)Count;
        item = exists ? this[index] : default;
        return exists;
    }

    public T GetIfExist(int index, T defaultValue) => (uint)index < (uint)Count ? this[index] : defaultValue;

    public T TryGetItem(int index, T defaultValue) => GetIfExist(index, defaultValue);

    /// <summary>Whether an item compares equal to the given one.</summary>
    public bool Has(T item)
    {
        foreach (var own in this)
            if (Order(own, item) == 0)
                return true;
        return false;
    }

    public bool ContainsInt(int item)
    {
        foreach (var own in this)
            if (((IComparable)own!).CompareTo(item) == 0)
                return true;
        return false;
    }

    /// <summary>The greatest item; of equal ones the last.</summary>
    public T? GetMaxBy(Comparison<T> comparison)
    {
        if (Count == 0)
            return default;
        var greatest = this[0];
        for (var index = 1; index < Count; index++)
            if (comparison(this[index], greatest) >= 0)
                greatest = this[index];
        return greatest;
    }

    public Seq<T> Sub(int begin, int length) => length <= 0 || begin >= Count ? [] : new(GetRange(begin, Math.Min(length, Count - begin)));

    public Seq<T> Left(int amount) => Sub(0, amount);

    public Seq<T> Right(int amount) => amount >= Count ? Clone : Sub(Count - Math.Max(0, amount), amount);
}

namespace as3;

/// <summary>In-place edits that can be chained, and factory methods; a name that ends in X modifies the sequence.</summary>
public partial class Seq<T>
{
    public Seq<T> AddEnumerable(IEnumerable<T> items)
    {
        AddRange(items);
        return this;
    }

    /// <summary>Appends an item unless the sequence has it already.</summary>
    public Seq<T> Append(T item) => Contains(item) ? this : Add(item);

    public Seq<T> Append(int index, T item) => Contains(item) ? this : Insert(index, item);

    public Seq<T> Append(IEnumerable<T> items)
    {
        foreach (var item in items)
            Append(item);
        return this;
    }

    /// <summary>Removes an item if the sequence has it, otherwise appends it.</summary>
    public Seq<T> Xor(T item) => Contains(item) ? RemoveItem(item) : Add(item);

    public Seq<T> Xor(IEnumerable<T> items)
    {
        foreach (var item in items)
            Xor(item);
        return this;
    }

    public Seq<T> DoX(Func<Seq<T>, Seq<T>> edit)
    {
        edit(this);
        return this;
    }

    public Seq<T> RemoveX(Predicate<T> predicate)
    {
        RemoveAll(predicate);
        return this;
    }

    public Seq<T> RemoveX(IEnumerable<T> items)
    {
        var removed = items.ToList();
        return RemoveX(removed.Contains);
    }

    public Seq<T> FilterX(Predicate<T> predicate) => RemoveX(item => !predicate(item));

    public Seq<T> MergeWithX(Func<T, T, T> merge, Seq<T> other)
    {
        for (var i = 0; i < Count && i < other.Count; i++)
            this[i] = merge(this[i], other[i]);
        return this;
    }

    public Seq<T> Replace(T item, T newItem)
    {
        var index = IndexOf(item);
        if (index < 0)
            return Append(newItem);
        base[index] = newItem;
        return this;
    }

    public static Seq<T> Parse(T[] array) => new(array);

    public static Seq<T> Parse(List<T> array) => new(array);

    /// <summary>The given number of default values, followed by as many from the function.</summary>
    public static Seq<T> Parse(int times, Func<int, T> create)
    {
        var made = new Seq<T>(default!, times);
        for (var i = 0; i < times; i++)
            made.Add(create(i));
        return made;
    }

    public static Seq<T> Combine(params IEnumerable<T>[] sequences)
    {
        var all = new Seq<T>();
        foreach (var items in sequences)
            all.AddRange(items);
        return all;
    }

    public static implicit operator Seq<T>(T[] array) => new(array);

    public static Seq<T> operator +(Seq<T> s1, T s2) => new Seq<T>(s1).Add(s2);

    public static Seq<T> operator -(Seq<T> s1, T s2) => new Seq<T>(s1).RemoveItem(s2);

    public static Seq<T> operator +(Seq<T> s1, IEnumerable<T> s2) => Combine(s1, s2);

    public static Seq<T> operator -(Seq<T> s1, IEnumerable<T> s2) => new Seq<T>(s1).RemoveX(s2);
}

namespace KX.Basic;

/// <summary>
/// A list whose operations can be chained. A name that ends in X changes the list itself; the same name without X gives a
/// new one.
/// </summary>
public partial class Seq<T> : List<T>, IComparable
{
    /// <summary>Shared by all callers: never add to it.</summary>
    public static readonly Seq<T> Empty = [];

    public static T? Default => default;

    public Seq() { }

    public Seq(IEnumerable<T> list) : base(list) { }

    public Seq(T defaultValue, int length) : base(length)
    {
        for (var count = 0; count < length; count++)
            base.Add(defaultValue);
    }

    public static Seq<T> Parse(IEnumerable<T> array) => new(array);

    public static Seq<T> Parse(int times, Func<int, T> create)
    {
        var made = new Seq<T>();
        for (var index = 0; index < times; index++)
            made.Add(create(index));
        return made;
    }

    public static Seq<T> Combine(params IEnumerable<T>[] lists)
    {
        var all = new Seq<T>();
        foreach (var part in lists)
            all.AddRange(part);
        return all;
    }

    public Seq<T> Clone => new(this);

    public T[] AsArray => ToArray();

    public static implicit operator Seq<T>(T[] array) => new(array);

    public static Seq<T> operator +(Seq<T> seq, T item) => seq.Clone.Add(item);
    public static Seq<T> operator -(Seq<T> seq, T item) => seq.Clone.RemoveItem(item);
    public static Seq<T> operator +(Seq<T> seq, IEnumerable<T> items) => Combine(seq, items);
    public static Seq<T> operator -(Seq<T> seq, IEnumerable<T> items) => seq.Clone.RemoveX(items);

    /// <summary>A shorter list comes first, then the first pair that differs decides; −1 for anything but a list.</summary>
    public virtual int CompareTo(object? obj)
    {
        if (obj is not List<T> other)
            return -1;
        if (Count != other.Count)
            return Count - other.Count;
        for (var index = 0; index < Count; index++)
        {
            if (this[index] is not (IComparable<T> or IComparable))
                return -1;
            if (Order(this[index], other[index]) is not 0 and var order)
                return order;
        }
        return 0;
    }

    public override string ToString() =>
        $"Seq<{typeof(T).Name}>({Count}):{string.Concat(this.Select(item => " " + (item is null ? "null" : item.ToString())))}";

    private static int Order(T item, T other) => item is IComparable<T> typed ? typed.CompareTo(other) : ((IComparable)item!).CompareTo(other);
}

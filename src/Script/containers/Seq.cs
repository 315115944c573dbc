namespace as3;

/// <summary>The scripts' typed vector: reads past the end return the type's default value, writes past the end extend it.</summary>
public partial class Seq<T> : List<T>, IComparable
{
    public static readonly Seq<T> Empty = [];

    public Seq()
    {
    }

    public Seq(int capacity, bool isFixed) : base(isFixed ? capacity : 0)
    {
    }

    public Seq(List<T> list) : base(list)
    {
    }

    public Seq(T[] list) : base(list)
    {
    }

    public Seq(Seq<T> list) : base(list)
    {
    }

    public Seq(HashSet<T> list) : base(list)
    {
    }

    public Seq(T defaultValue, int length) : base(length)
    {
        for (var i = 0; i < length; i++)
            Add(defaultValue);
    }

    public new T this[int index]
    {
        get => index < Count ? base[index] : default!;
        set
        {
            while (index >= Count)
                Add(default!);
            base[index] = value;
        }
    }

    /// <summary>Kept for existing scripts; has no effect.</summary>
    public bool fixed_ { get; set; }

    public int Length
    {
        get => length;
        set => length = value;
    }

    public int length
    {
        get => Count;
        set
        {
            if (value == 0)
                Clear();
            else if (value < Count)
                RemoveRange(value, Count - value);
            while (value > Count)
                Add(default!);
        }
    }

    public bool IsEmpty => Count < 1;
    public int LastIndex => Count - 1;
    public Seq<T> Clone => new(this);
    public T[] AsArray => ToArray();
    public static T Default => default!;

    public T First => this[0];
    public T Second => this[1];
    public T Third => this[2];
    public T The4th => this[3];
    public T FirstOrDefault => First;
    public T SecondOrDefault => Second;
    public T ThirdOrDefault => Third;
    public T The4thOrDefault => The4th;

    public T Last => IsEmpty ? throw new Exception("Seq::Last Error! Count == 0") : this[LastIndex];
    public T LastOrDefault => IsEmpty ? default! : Last;

    public T Rand => IsEmpty
        ? throw new ArgumentOutOfRangeException("Rand Method Cannot Apply To Seq(0) .")
        : this[as3.Random.Range(0, Count)];

    public T RandOrDefault => IsEmpty ? default! : Rand;

    public T RandItem(T defaultValue) => IsEmpty ? defaultValue : Rand;

    public Seq<T> Sub(int begin, int length)
    {
        var part = new Seq<T>();
        for (var i = begin; i < System.Math.Min((long)begin + length, Count); i++)
            part.Add(this[i]);
        return part;
    }

    public Seq<T> Left(int amount) => amount < Count ? Sub(0, amount) : Clone;

    public Seq<T> Right(int amount) => amount < Count ? Sub(Count - System.Math.Max(amount, 0), amount) : Clone;

    public bool TryGet(int index, out T item)
    {
        item = default!;
        if (index >= Count)
            return false;
        item = this[index];
        return true;
    }

    public T GetIfExist(int index, T defaultValue) => index < 0 || index >= Count ? defaultValue : this[index];

    public T TryGetItem(int index, T defaultValue) => GetIfExist(index, defaultValue);

    public T GetItem(int index) => this[index];

    /// <summary>Compares each element with the number through its IComparable.</summary>
    public bool ContainsInt(int item) => HasEqual(item);

    public bool Has(T item) => HasEqual(item as IComparable);

    public T GetMaxBy(Comparison<T> comparison)
    {
        var best = First;
        foreach (var item in this)
            if (comparison(item, best) >= 0)
                best = item;
        return best;
    }

    /// <summary>By length first, then by the first elements that differ; -1 against anything but a list of the same type.</summary>
    public virtual int CompareTo(object? obj)
    {
        if (obj is not IList<T> other)
            return -1;
        if (Count != other.Count)
            return Count - other.Count;
        for (var i = 0; i < Count; i++)
        {
            if (this[i] is not IComparable mine)
                return -1;
            var order = mine.CompareTo(other[i]);
            if (order != 0)
                return order;
        }
        return 0;
    }

    private bool HasEqual(IComparable? item)
    {
        for (var i = 0; i < Count; i++)
            if ((this[i] as IComparable ?? throw new NullReferenceException()).CompareTo(item) == 0)
                return true;
        return false;
    }
}

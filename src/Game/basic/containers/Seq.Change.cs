namespace KX.Basic;

public partial class Seq<T>
{
    public new Seq<T> Add(T item)
    {
        base.Add(item);
        return this;
    }

    public Seq<T> Add(IEnumerable<T> items)
    {
        AddRange(items);
        return this;
    }

    /// <summary>Adds an item unless the list contains it.</summary>
    public Seq<T> Append(T item) => Contains(item) ? this : Add(item);

    public Seq<T> Append(IEnumerable<T> items)
    {
        foreach (var item in items)
            Append(item);
        return this;
    }

    /// <summary>Removes an item if the list contains it, else adds it.</summary>
    public Seq<T> Xor(T item) => Remove(item) ? this : Add(item);

    public Seq<T> Xor(IEnumerable<T> items)
    {
        foreach (var item in items)
            Xor(item);
        return this;
    }

    public new Seq<T> Insert(int index, T item)
    {
        base.Insert(index, item);
        return this;
    }

    public new Seq<T> RemoveAt(int index)
    {
        base.RemoveAt(index);
        return this;
    }

    public Seq<T> RemoveItem(T item)
    {
        Remove(item);
        return this;
    }

    /// <summary>Replaces an item by another, or appends that one if the first is missing.</summary>
    public Seq<T> Replace(T item, T newItem)
    {
        var index = IndexOf(item);
        if (index < 0)
            return Append(newItem);
        this[index] = newItem;
        return this;
    }

    public new virtual Seq<T> Clear()
    {
        base.Clear();
        return this;
    }

    public new Seq<T> CopyTo(T[] array, int arrayIndex)
    {
        base.CopyTo(array, arrayIndex);
        return this;
    }

    public void Swap(int indexA, int indexB) => (this[indexA], this[indexB]) = (this[indexB], this[indexA]);

    public Seq<T> PushFirst(T item) => Insert(0, item);

    public Seq<T> PushLast(T item) => Add(item);

    public T? PopFirst() => Take(0);

    public Seq<T> PopFirst(out T? item)
    {
        item = Take(0);
        return this;
    }

    public Seq<T> PopLast(out T? item)
    {
        item = Take(Count - 1);
        return this;
    }

    public T StackPush(T item)
    {
        PushLast(item);
        return item;
    }

    public T? StackPop() => Take(Count - 1);

    public T QueuePush(T item)
    {
        PushFirst(item);
        return item;
    }

    public T? QueuePop() => Take(Count - 1);

    private T? Take(int index)
    {
        if (Count == 0)
            return default;
        var item = this[index];
        RemoveAt(index);
        return item;
    }
}

namespace as3;

/// <summary>Adds and removes elements as a list, a stack and a queue; names in lower case follow the scripts' own vector.</summary>
public partial class Seq<T>
{
    public new Seq<T> Add(T item)
    {
        base.Add(item);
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
        base.Remove(item);
        return this;
    }

    public Seq<T> PushFirst(T item) => Insert(0, item);

    public Seq<T> PushLast(T item) => Add(item);

    public Seq<T> PopFirst(out T item)
    {
        item = FirstOrDefault;
        return IsEmpty ? this : RemoveAt(0);
    }

    public T PopFirst()
    {
        PopFirst(out var item);
        return item;
    }

    public Seq<T> PopLast(out T item)
    {
        item = LastOrDefault;
        return IsEmpty ? this : RemoveAt(LastIndex);
    }

    public T PopLast()
    {
        PopLast(out var item);
        return item;
    }

    public T pop() => PopLast();

    public T shift() => PopFirst();

    public T StackPush(T item)
    {
        Add(item);
        return item;
    }

    public T StackPop() => PopLast();

    /// <summary>Items enter the queue at the start of the sequence and leave it at the end.</summary>
    public T QueuePush(T item)
    {
        PushFirst(item);
        return item;
    }

    public T QueuePop() => PopLast();

    public void insertAt(int index, T item) => Insert(System.Math.Min(index, Count), item);

    public T removeAt(int index)
    {
        var item = this[index];
        RemoveAt(index);
        return item;
    }

    public Seq<T> concat(params T[] value)
    {
        var all = Clone;
        all.AddRange(value);
        return all;
    }

    /// <summary>Replaces a range by the values and returns this sequence, not the removed values.</summary>
    public Seq<T> splice(int startIndex, uint deleteCount, params T[] values)
    {
        if (startIndex < Count && deleteCount > 0)
            RemoveRange(startIndex, unchecked((int)deleteCount));
        InsertRange(System.Math.Min(startIndex, Count), values);
        return this;
    }

    /// <summary>Appends values that must be of the element type and returns the new length.</summary>
    public int push(params object?[]? values)
    {
        if (values is null)
            Add(default!);
        else
            foreach (var value in values)
                Add((T)value!);
        return Count;
    }
}

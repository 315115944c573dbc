namespace LoomC.DataStruct.Array;

/// <summary>A ring buffer: when it is full, a new item overwrites the oldest.</summary>
public class LoopQueue<T>(int capability)
{
    public int capability = capability;
    public T[] data = new T[capability];

    /// <summary>The index at which the next item is written.</summary>
    public int ptr;

    public int length;

    /// <summary>The newest item.</summary>
    public T Current => data[(ptr + capability - 1) % capability];

    /// <summary>The slot that the next item overwrites.</summary>
    public T Next => data[ptr];

    /// <summary>Counted from the write position: the last index is the newest item.</summary>
    public T this[int index]
    {
        get => data[(ptr + index) % capability];
        set => data[(ptr + index) % capability] = value;
    }

    public void Push(T item)
    {
        data[ptr] = item;
        Forward();
    }

    /// <summary>Advances the write position; the slot's present content becomes the newest item.</summary>
    public void Forward()
    {
        ptr = (ptr + 1) % capability;
        length = Math.Min(length + 1, capability);
    }

    /// <summary>Removes the newest item.</summary>
    public T Pop()
    {
        if (length == 0)
            throw new InvalidOperationException("循环队列当前有效长度是0，无法执行Pop()操作");
        ptr = (ptr + capability - 1) % capability;
        length--;
        return data[ptr];
    }
}

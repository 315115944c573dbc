using Pool.Protocol;

namespace Pool.Control;

/// <summary>The one queue pool of a class, with a capacity and running ids. Main thread only.</summary>
public static class EntitiesPool<TElement> where TElement : class, IPoolElement, new()
{
    private static readonly Queue<TElement> Elements = new();
    private static PoolLimits limits = new();
    private static long idCounter;

    public static int Capacity => limits.Capacity;

    public static bool Full => Elements.Count >= Capacity;

    /// <summary>Sets the pool up and fills it.</summary>
    public static void Generate(int iCapacity, bool iAutoFill, float iWarningLine, float iFillCount)
    {
        if (Full)
            return;
        limits.Set(iCapacity, iAutoFill, iWarningLine, iFillCount);
        AutoFill(Math.Max(0, Capacity - Elements.Count));
    }

    /// <summary>Takes one element, cleared and with an id.</summary>
    public static TElement Pop(Action<TElement>? iOnPoped = null)
    {
        if (limits.FillsItself && Elements.Count <= Math.Max(1, limits.WarningLine))
            AutoFill(limits.FillCount);
        var element = Elements.Dequeue();
        element.Clear();
        iOnPoped?.Invoke(element);
        if (element.PoolEntityId == -1)
            element.SetPoolEntityId(idCounter++);
        return element;
    }

    /// <summary>Adds an element as it is.</summary>
    public static bool Push(TElement iItem)
    {
        if (Full)
        {
            Log.Error($"EntitiesPool::Push():The pool queue({typeof(TElement).Name}) had been overflow!(Capacity:{Elements.Count}/{Capacity})");
            return false;
        }
        Elements.Enqueue(iItem);
        return true;
    }

    /// <summary>Clears an element and adds it.</summary>
    public static bool Recycle(TElement? iItem)
    {
        if (iItem is null)
            return false;
        if (Full)
        {
            Log.Warning($"Pool::Recycle():The pool queue({typeof(TElement).Name}) had been overflow!(Capacity:{Elements.Count}/{Capacity})");
            return false;
        }
        iItem.Clear();
        Elements.Enqueue(iItem);
        return true;
    }

    public static void Clear()
    {
        while (Elements.TryDequeue(out var element))
            element.Clear();
        idCounter = 0;
    }

    private static void AutoFill(int iFillCount)
    {
        for (; iFillCount > 0 && !Full; iFillCount--)
            Elements.Enqueue(new TElement());
    }
}

using System.Collections.Concurrent;
using Pool.Protocol;

namespace Pool.Control;

/// <summary>The one queue pool of a class whose elements come and go on several threads.</summary>
public static class ThreadSafePool<T> where T : class, IPoolElement, new()
{
    private static readonly ConcurrentQueue<T> Elements = new();
    private static PoolLimits limits = new();
    private static long idCounter;

    public static int Capacity => limits.Capacity;

    public static bool Full => Elements.Count >= Capacity;

    /// <summary>Sets the pool up and fills it, before it is shared.</summary>
    public static void Generate(int iCapacity, bool iAutoFill, float iWarningLine, float iFillCount)
    {
        if (Full)
            return;
        limits.Set(iCapacity, iAutoFill, iWarningLine, iFillCount);
        AutoFill(Math.Max(0, Capacity - Elements.Count));
    }

    /// <summary>Takes one element, or none when other threads were faster.</summary>
    public static T? Pop(Action<T>? iOnPoped = null)
    {
        var count = Elements.Count;
        if (limits.FillsItself && count <= Math.Max(1, limits.WarningLine))
            AutoFill(limits.FillCount);
        if (!Elements.TryDequeue(out var element))
        {
            Log.Error($"ThreadSafePool::TryDequeue():Failed!({typeof(T).Name} Capacity:{count}/{Capacity}) left in pool!");
            return null;
        }
        element.Clear();
        iOnPoped?.Invoke(element);
        if (element.PoolEntityId == -1)
            element.SetPoolEntityId(Interlocked.Increment(ref idCounter) - 1);
        return element;
    }

    /// <summary>Adds an element as it is.</summary>
    public static bool Push(T iItem)
    {
        if (Full)
        {
            Log.Error($"ThreadSafePool::Push():The pool queue({typeof(T).Name}) had been overflow!(Capacity:{Elements.Count}/{Capacity})");
            return false;
        }
        Elements.Enqueue(iItem);
        return true;
    }

    /// <summary>Clears an element and adds it.</summary>
    public static bool Recycle(T? iItem)
    {
        if (iItem is null)
            return false;
        if (Full)
        {
            Log.Warning($"ThreadSafePool::Recycle():The pool queue({typeof(T).Name}) had been overflow!(Capacity:{Elements.Count}/{Capacity})");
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
            Elements.Enqueue(new T());
    }
}

using System.Collections.Concurrent;
using Pool.Protocol;

namespace Pool.Control;

/// <summary>What both kinds of queue pool do. Each kind keeps its own elements of a class.</summary>
public abstract class QueuePool<T, TPool> where T : class, IPoolElement, new()
{
    private const int DefaultCapacity = 999;

    private static readonly bool IsForThreads = typeof(TPool) == typeof(ThreadSafePool<T>);
    private static readonly ConcurrentQueue<T> Elements = new();
    private static bool isSetUp;
    private static bool fillsItself;
    private static int fillCount = 1;
    private static int warningLine = 10;
    private static long idCounter;

    public static int Capacity { get; private set; } = DefaultCapacity;

    public static bool Full => Elements.Count >= Capacity;

    private protected static int Count => Elements.Count;

    /// <summary>Fills the pool, before it is shared. The capacity may change every time; the rest is settled the first time.</summary>
    public static void Generate(int iCapacity, bool iAutoFill, float iWarningLine, float iFillCount)
    {
        if (Full)
            return;
        Capacity = iCapacity == -1 ? DefaultCapacity : iCapacity;
        if (!isSetUp)
        {
            isSetUp = true;
            fillsItself = iAutoFill;
            warningLine = (int)MathF.Floor(Math.Clamp(iWarningLine, 0.1f, 1f) * Capacity);
            fillCount = Math.Max(1, (int)MathF.Floor(Math.Clamp(iFillCount, 0.05f, 0.2f) * Capacity));
        }
        AutoFill(Capacity - Count);
    }

    /// <summary>Adds an element as it is.</summary>
    public static bool Push(T iItem)
    {
        if (Full)
        {
            Log.Error(Overflow(IsForThreads ? "ThreadSafePool::Push" : "EntitiesPool::Push"));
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
            Log.Warning(Overflow(IsForThreads ? "ThreadSafePool::Recycle" : "Pool::Recycle"));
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

    /// <summary>Takes one element, cleared and with an id, or none when none is left.</summary>
    private protected static T? Take(Action<T>? onTaken)
    {
        if (fillsItself && Count <= Math.Max(1, warningLine))
            AutoFill(fillCount);
        if (!Elements.TryDequeue(out var element))
            return null;
        element.Clear();
        onTaken?.Invoke(element);
        if (element.PoolEntityId == -1)
            element.SetPoolEntityId(Interlocked.Increment(ref idCounter) - 1);
        return element;
    }

    private static string Overflow(string where) => $"{where}():The pool queue({typeof(T).Name}) had been overflow!(Capacity:{Count}/{Capacity})";

    private static void AutoFill(int count)
    {
        for (; count > 0 && !Full; count--)
            Elements.Enqueue(new T());
    }
}

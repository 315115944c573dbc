using System.Collections.Concurrent;
using QV.Core.Common.Data;
using QV.Core.Logs;
using QV.Core.Pool.Protocol;

namespace QV.Core.Pool;

/// <summary>Base of both kinds of pool. Each kind has its own records of a type.</summary>
public abstract class RecordPool<TElement, TPool> where TElement : DataBase, IPoolElement, new()
{
    private static readonly bool IsForThreads = typeof(TPool) == typeof(ThreadPool<TElement>);
    private static readonly string Name = IsForThreads ? "ThreadPool" : "ObjectPool";
    private static readonly int DefaultCapacity = IsForThreads ? 10 : 999;
    private static readonly ConcurrentQueue<TElement> Elements = new();
    private static long _idCount;

    public static bool Initialized { get; private set; }
    public static int Capacity { get; private set; } = DefaultCapacity;
    public static bool AutoFill { get; private set; }
    public static int WarningLine { get; private set; } = 10;
    public static bool AllowOverflow { get; private set; }

    public static bool Full => Elements.Count >= Capacity;
    public static bool Overflow => Elements.Count > Capacity;

    /// <summary>Initialises and fills the pool; later calls do nothing.</summary>
    public static void Generate(int capacity = -1, bool autoFill = false, float warningLine = 0.1f, bool allowOverflow = false)
    {
        if (Initialized)
            return;
        Capacity = capacity == -1 ? DefaultCapacity : capacity;
        AutoFill = autoFill;
        // In single precision: 50 x 0.2 is 10 there, but above 10 in double precision.
        WarningLine = (int)MathF.Ceiling(Capacity * Math.Clamp(warningLine, 0.1f, 1f));
        AllowOverflow = allowOverflow;
        Initialized = AutoFillPool(Capacity);
    }

    /// <summary>Returns a cleared record, or null if the pool must be initialised first.</summary>
    public static TElement? Pop(Action<TElement>? onPopped = null)
    {
        if (!Initialized && !IsForThreads)
        {
            Logger.Error($"{Name}::Pop():The pool had not been initialized!({typeof(TElement).Name})");
            return null;
        }
        if (!Elements.TryDequeue(out var element))
        {
            if (!AutoFill)
                Logger.Error($"{Name}::Pop():There is no element({typeof(TElement).Name} Capacity:{Elements.Count}/{Capacity}) left in the pool!");
            return new TElement();
        }
        element.Clear();
        onPopped?.Invoke(element);
        if (AutoFill && Elements.Count < WarningLine)
            AutoFillPool(WarningLine);
        if (element.PoolId == -1)
            element.PoolId = Interlocked.Increment(ref _idCount) - 1;
        return element;
    }

    /// <summary>Returns a record to the pool; false if the pool didn't take it.</summary>
    public static bool Recycle(TElement? element)
    {
        if (element == null)
            return false;
        if (!Initialized)
        {
            if (!IsForThreads)
                Logger.Error($"{Name}::Recycle():The pool had not been initialized!({typeof(TElement).Name})");
            return false;
        }
        if (!AllowOverflow && Full)
        {
            var queue = IsForThreads ? $"pool({typeof(TElement).Name}) queue" : $"pool queue({typeof(TElement).Name})";
            Logger.Error($"{Name}::Recycle():The {queue} had been overflow!(Capacity:{Elements.Count}/{Capacity} AllowOverflow:{AllowOverflow})");
            return false;
        }
        element.Clear();
        Elements.Enqueue(element);
        return true;
    }

    public static void Clear() => Elements.Clear();

    private static bool AutoFillPool(int capacity)
    {
        var missing = capacity - Elements.Count;
        if (missing < 1)
            return false;
        for (; missing > 0 && (AllowOverflow || !Full); missing--)
            Elements.Enqueue(new TElement());
        return true;
    }
}

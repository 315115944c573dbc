using System.Collections.Concurrent;
using Pool.Protocol;

namespace Pool.Control;

/// <summary>The base of both kinds of queue pool. Each kind keeps its own elements of a class.</summary>
public abstract class QueuePool<T, TPool> where T : class, IPoolElement, new()
{
    private const int DefaultCapacity = 999;

    private static readonly ConcurrentQueue<T> Elements = new();
    private static bool _isSetUp;
    private static bool _fillsItself;
    private static int _fillCount = 1;
    private static int _warningLine = 10;
    private static long _idCounter;

    public static int Capacity { get; private set; } = DefaultCapacity;

    public static bool Full => Elements.Count >= Capacity;

    private protected static int Count => Elements.Count;

    /// <summary>Fills the pool, before other threads use it. Each call may change the capacity; only the first one sets the rest.</summary>
    public static void Generate(int capacity, bool autoFill, float warningLine, float fillCount)
    {
        if (Full)
            return;
        Capacity = capacity == -1 ? DefaultCapacity : capacity;
        if (!_isSetUp)
        {
            _isSetUp = true;
            _fillsItself = autoFill;
            _warningLine = (int)MathF.Floor(Math.Clamp(warningLine, 0.1f, 1f) * Capacity);
            _fillCount = Math.Max(1, (int)MathF.Floor(Math.Clamp(fillCount, 0.05f, 0.2f) * Capacity));
        }
        AutoFill(Capacity - Count);
    }

    public static void Clear()
    {
        while (Elements.TryDequeue(out var element))
            element.Clear();
        _idCounter = 0;
    }

    /// <summary>Adds an element without clearing it; a full pool logs the caller's name.</summary>
    private protected static bool Add(T element, string caller)
    {
        if (Full)
        {
            Log.Error(Overflow(caller));
            return false;
        }
        Elements.Enqueue(element);
        return true;
    }

    /// <summary>Clears an element and adds it; a full pool logs the caller's name.</summary>
    private protected static bool ClearAndAdd(T? element, string caller)
    {
        if (element is null)
            return false;
        if (Full)
        {
            Log.Warning(Overflow(caller));
            return false;
        }
        element.Clear();
        Elements.Enqueue(element);
        return true;
    }

    /// <summary>Takes one element, cleared and with an id, or none when none is left.</summary>
    private protected static T? Take(Action<T>? onTaken)
    {
        if (_fillsItself && Count <= Math.Max(1, _warningLine))
            AutoFill(_fillCount);
        if (!Elements.TryDequeue(out var element))
            return null;
        element.Clear();
        onTaken?.Invoke(element);
        if (element.PoolEntityId == -1)
            element.SetPoolEntityId(Interlocked.Increment(ref _idCounter) - 1);
        return element;
    }

    private static string Overflow(string caller) => $"{caller}():The pool queue({typeof(T).Name}) had been overflow!(Capacity:{Count}/{Capacity})";

    private static void AutoFill(int count)
    {
        for (; count > 0 && !Full; count--)
            Elements.Enqueue(new T());
    }
}

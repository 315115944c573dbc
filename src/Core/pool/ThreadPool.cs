using System.Collections.Concurrent;
using QV.Core.Common.Data;
using QV.Core.Logs;
using QV.Core.Pool.Protocol;

namespace QV.Core.Pool;

/// <summary>The one pool of a record type, for use from several threads.</summary>
public static class ThreadPool<TElement> where TElement : DataBase, IPoolElement, new()
{
    private const int DefaultCapacity = 10;
    private static readonly ConcurrentQueue<TElement> _elements = new();
    private static long _guidCount;

    public static bool Initialized { get; private set; }
    public static int Capacity { get; private set; } = DefaultCapacity;
    public static bool AutoFill { get; private set; }
    public static int WarningLine { get; private set; } = 10;
    public static bool AllowOverflow { get; private set; }

    public static bool Full => _elements.Count >= Capacity;
    public static bool Overflow => _elements.Count > Capacity;

    /// <summary>Sets the pool up and fills it; only the first call counts.</summary>
    public static void Generate(int iCapacity = -1, bool iAutoFill = false, float iWarningLine = 0.1f, bool iAllowOverflow = false)
    {
        if (Initialized)
            return;
        Capacity = iCapacity == -1 ? DefaultCapacity : iCapacity;
        AutoFill = iAutoFill;
        WarningLine = PoolSize.WarningLine(Capacity, iWarningLine);
        AllowOverflow = iAllowOverflow;
        Initialized = AutoFillPool(Capacity);
    }

    /// <summary>A cleared record, or nothing when other threads were faster.</summary>
    public static TElement? Pop(Action<TElement>? iOnPopped = null)
    {
        if (_elements.IsEmpty)
        {
            if (!AutoFill)
                Logger.Error($"ThreadPool::Pop():There is no element({typeof(TElement).Name} Capacity:{_elements.Count}/{Capacity}) left in the pool!");
            return new TElement();
        }
        if (!_elements.TryDequeue(out var element))
            return null;
        element.Clear();
        iOnPopped?.Invoke(element);
        if (AutoFill && _elements.Count < WarningLine)
            AutoFillPool(WarningLine);
        if (element.PoolId == -1)
            element.PoolId = Interlocked.Increment(ref _guidCount) - 1;
        return element;
    }

    /// <summary>Gives a record back; false when the pool did not take it.</summary>
    public static bool Recycle(TElement? iElement)
    {
        if (iElement == null || !Initialized)
            return false;
        if (!AllowOverflow && Full)
        {
            Logger.Error($"ThreadPool::Recycle():The pool({typeof(TElement).Name}) queue had been overflow!(Capacity:{_elements.Count}/{Capacity} AllowOverflow:{AllowOverflow})");
            return false;
        }
        iElement.Clear();
        _elements.Enqueue(iElement);
        return true;
    }

    public static void Clear()
    {
        while (_elements.TryDequeue(out _))
        {
        }
    }

    private static bool AutoFillPool(int iDstCapacity)
    {
        var missing = iDstCapacity - _elements.Count;
        if (missing < 1)
            return false;
        for (; missing > 0 && (AllowOverflow || !Full); missing--)
            _elements.Enqueue(new TElement());
        return true;
    }
}

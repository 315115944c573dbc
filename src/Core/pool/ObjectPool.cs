using QV.Core.Common.Data;
using QV.Core.Logs;
using QV.Core.Pool.Protocol;

namespace QV.Core.Pool;

/// <summary>The one pool of a record type, for use from one thread.</summary>
public static class ObjectPool<TElement> where TElement : DataBase, IPoolElement, new()
{
    private const int DefaultCapacity = 999;
    private static readonly Queue<TElement> _elements = new();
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

    /// <summary>A cleared record, or nothing from a pool that was never set up.</summary>
    public static TElement? Pop(Action<TElement>? iOnPopped = null)
    {
        if (!Initialized)
        {
            Logger.Error($"ObjectPool::Pop():The pool had not been initialized!({typeof(TElement).Name})");
            return null;
        }
        if (!_elements.TryDequeue(out var element))
        {
            if (!AutoFill)
                Logger.Error($"ObjectPool::Pop():There is no element({typeof(TElement).Name} Capacity:{_elements.Count}/{Capacity}) left in the pool!");
            return new TElement();
        }
        element.Clear();
        iOnPopped?.Invoke(element);
        if (AutoFill && _elements.Count < WarningLine)
            AutoFillPool(WarningLine);
        if (element.PoolId == -1)
            element.PoolId = _guidCount++;
        return element;
    }

    /// <summary>Gives a record back; false when the pool did not take it.</summary>
    public static bool Recycle(TElement? iElement)
    {
        if (iElement == null)
            return false;
        if (!Initialized)
        {
            Logger.Error($"ObjectPool::Recycle():The pool had not been initialized!({typeof(TElement).Name})");
            return false;
        }
        if (!AllowOverflow && Full)
        {
            Logger.Error($"ObjectPool::Recycle():The pool queue({typeof(TElement).Name}) had been overflow!(Capacity:{_elements.Count}/{Capacity} AllowOverflow:{AllowOverflow})");
            return false;
        }
        iElement.Clear();
        _elements.Enqueue(iElement);
        return true;
    }

    public static void Clear() => _elements.Clear();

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

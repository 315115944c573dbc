using Pool.Protocol;

namespace Pool.Control;

/// <summary>The shared queue pool of a class whose elements are used on several threads. The game doesn't use this.</summary>
public abstract class ThreadSafePool<T> : QueuePool<T, ThreadSafePool<T>> where T : class, IPoolElement, new()
{
    public static bool Push(T item) => Add(item, "ThreadSafePool::Push");

    public static bool Recycle(T? item) => ClearAndAdd(item, "ThreadSafePool::Recycle");

    /// <summary>Takes one element, or none if other threads have taken the last one.</summary>
    public static T? Pop(Action<T>? onTaken = null)
    {
        var count = Count;
        var element = Take(onTaken);
        if (element is null)
            Log.Error($"ThreadSafePool::TryDequeue():Failed!({typeof(T).Name} Capacity:{count}/{Capacity}) left in pool!");
        return element;
    }
}

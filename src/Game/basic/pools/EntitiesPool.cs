using Pool.Protocol;

namespace Pool.Control;

/// <summary>The shared queue pool of a class, with a capacity and consecutive ids. Main thread only.</summary>
public abstract class EntitiesPool<TElement> : QueuePool<TElement, EntitiesPool<TElement>> where TElement : class, IPoolElement, new()
{
    public static bool Push(TElement item) => Add(item, "EntitiesPool::Push");

    public static bool Recycle(TElement? item) => ClearAndAdd(item, "Pool::Recycle");

    public static TElement Pop(Action<TElement>? onTaken = null) =>
        Take(onTaken) ?? throw new InvalidOperationException($"No {typeof(TElement).Name} is left in its pool.");
}

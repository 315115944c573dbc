using System.Collections.Concurrent;

namespace QV.Core.Extend;

/// <summary>Clears a queue that other threads may still fill.</summary>
public static class ConcurrentQueueEx
{
    public static void Clear<TElement>(this ConcurrentQueue<TElement> queue) => queue.Clear();
}

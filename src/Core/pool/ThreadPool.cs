using QV.Core.Common.Data;
using QV.Core.Pool.Protocol;

namespace QV.Core.Pool;

/// <summary>The thread-safe pool of a record type. Without initialisation it creates a new record each time.</summary>
public abstract class ThreadPool<TElement> : RecordPool<TElement, ThreadPool<TElement>> where TElement : DataBase, IPoolElement, new();

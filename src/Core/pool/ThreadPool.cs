using QV.Core.Common.Data;
using QV.Core.Pool.Protocol;

namespace QV.Core.Pool;

/// <summary>The one pool of a record type, for use from several threads. It also hands out records when it was never set up.</summary>
public abstract class ThreadPool<TElement> : RecordPool<TElement, ThreadPool<TElement>> where TElement : DataBase, IPoolElement, new();

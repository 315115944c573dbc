using QV.Core.Common.Data;
using QV.Core.Pool.Protocol;

namespace QV.Core.Pool;

/// <summary>The pool of a record type, for use from one thread. It must be initialised first.</summary>
public abstract class ObjectPool<TElement> : RecordPool<TElement, ObjectPool<TElement>> where TElement : DataBase, IPoolElement, new();

namespace QV.Core.Pool.Protocol;

/// <summary>A pooled record. The pool assigns its number on first use; until then it is -1.</summary>
public interface IPoolElement
{
    long PoolId { get; set; }
}

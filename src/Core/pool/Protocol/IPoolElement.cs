namespace QV.Core.Pool.Protocol;

/// <summary>A record that a pool numbers when it first hands it out; -1 until then.</summary>
public interface IPoolElement
{
    long PoolId { get; set; }
}

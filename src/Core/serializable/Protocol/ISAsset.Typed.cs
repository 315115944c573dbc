namespace QV.Core.Serializable.Protocol.Data;

/// <summary>Settings that are one record.</summary>
public interface ISAsset<TBody> : ISAsset
{
    TBody Body { get; }
}

namespace QV.Core.Serializable.Protocol.Data;

/// <summary>Settings that are a list of records.</summary>
public interface ISAssetList<TBody, TElement> : ISAsset
{
    TBody Body { get; }
    List<TElement> List { get; }
}

using QV.Core.Serializable.Protocol.Data;

namespace QV.Core.Load.Protocol.Data;

/// <summary>The record of a bundle.</summary>
public interface IAbInfo : IAssetBase
{
    string? AbId { get; }
    BundleType AbType { get; }
    IResourceBundle? Ab { get; }
    bool MainManifest { get; }
    bool IsDefault { get; }
    bool UnloadAll { get; }
    long DataSize { get; }
    ISAssetVersion? Version { get; }
    List<IAbInfo>? Depends { get; }

    void SetInfo(string? bundleId, int options, bool isAsync, bool unloadAll, float coolTime);
    void SetAb(BundleType type, IResourceBundle? bundle, bool mainManifest);
    void UpdateDepends(List<IAbInfo>? depends);
}

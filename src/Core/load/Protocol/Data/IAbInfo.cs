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

    void SetInfo(string? iAbId, int iOptions, bool iAsync, bool iUnloadAll, float iCoolTime);
    void SetAb(BundleType iType, IResourceBundle? iAb, bool iMainManifest);
    void UpdateDepends(List<IAbInfo>? iDepends);
}

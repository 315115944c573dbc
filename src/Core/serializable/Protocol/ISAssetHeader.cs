using QV.Core.Common.Protocol.Data;

namespace QV.Core.Serializable.Protocol.Data;

/// <summary>The version of a settings asset, and when it was created and changed.</summary>
public interface ISAssetHeader : IJsonData
{
    ISAssetVersion Version { get; }
    long CreateTimeTicks { get; }
    string CreateTimeTxt { get; }
    long UpdateTimeTicks { get; }
    string UpdateTimeTxt { get; }
    int Mode { get; }
    bool Editor { get; }
    bool Static { get; }
    string Dir { get; }

    void Refresh();
}

using QV.Core.Common.Protocol.Data;

namespace QV.Core.Serializable.Protocol.Data;

/// <summary>A version of three numbers and perhaps a tag.</summary>
public interface ISAssetVersion : IJsonData
{
    int Min { get; set; }
    int Mid { get; set; }
    int Max { get; set; }
    string? Tag { get; set; }
    string Short { get; }
    string Full { get; }

    /// <summary>The three numbers combined into one, for comparing versions.</summary>
    int VersionValue { get; }

    ISAssetVersion? CloneSelf();
}

using QV.Core.Common.Data;
using QV.Core.Common.Protocol.Data;
using QV.Core.Network.Download.Protocol.Data;

namespace QV.Core.Network.Download.Data;

/// <summary>Describes one file of a version.</summary>
public sealed class DownloadFileDesc : JsonData<DownloadFileDesc>, IDownloadFileDesc, IEquatable<DownloadFileDesc>
{
    public string? path;
    public uint crc;
    public long size;

    public string? Path => path;
    public uint Crc => crc;
    public long Size => size;
    public override bool Valid => !string.IsNullOrEmpty(path) && crc != 0 && size > 0;

    public static DownloadFileDesc Create(string? path, uint crc, long size) => new() { path = path, crc = crc, size = size };

    public bool Equals(DownloadFileDesc? description) => description is { Valid: true } && description.path == path && description.crc == crc && description.size == size;

    public override bool Equals(object? obj) => Equals(obj as DownloadFileDesc);

    public override int GetHashCode() => HashCode.Combine(path, crc, size);

    public override void Clear()
    {
        base.Clear();
        (path, crc, size) = (null, 0, 0);
    }

    protected override void CopyValues(IJsonData data, bool import)
    {
        if (data is not IDownloadFileDesc other)
            return;
        path = UpdateValue(path, other.Path, import);
        crc = UpdateValue(crc, other.Crc, import);
        size = UpdateValue(size, other.Size, import);
    }
}

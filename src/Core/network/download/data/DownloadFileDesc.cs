using QV.Core.Common.Data;
using QV.Core.Common.Protocol.Data;
using QV.Core.Network.Download.Protocol.Data;

namespace QV.Core.Network.Download.Data;

/// <summary>One file of a description.</summary>
public sealed class DownloadFileDesc : JsonData<DownloadFileDesc>, IDownloadFileDesc, IEquatable<DownloadFileDesc>
{
    public string? path;
    public uint crc;
    public long size;

    public string? Path => path;
    public uint Crc => crc;
    public long Size => size;
    public override bool Valid => !string.IsNullOrEmpty(path) && crc != 0 && size > 0;

    public static DownloadFileDesc Create(string? iPath, uint iCrc, long iSize) => new() { path = iPath, crc = iCrc, size = iSize };

    public bool Equals(DownloadFileDesc? iDesc) => iDesc is { Valid: true } && iDesc.path == path && iDesc.crc == crc && iDesc.size == size;

    public override bool Equals(object? obj) => Equals(obj as DownloadFileDesc);

    public override int GetHashCode() => HashCode.Combine(path, crc, size);

    public override void Clear()
    {
        base.Clear();
        (path, crc, size) = (null, 0, 0);
    }

    public override bool ApplyData(IJsonData? iData, bool iImport)
    {
        if (iData is not { Valid: true })
            return false;
        base.ApplyData(iData, iImport);
        if (iData is IDownloadFileDesc other)
        {
            path = UpdateValue(path, other.Path, iImport);
            crc = UpdateValue(crc, other.Crc, iImport);
            size = UpdateValue(size, other.Size, iImport);
        }
        return Dirty;
    }
}

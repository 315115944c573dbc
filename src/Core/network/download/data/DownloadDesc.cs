using QV.Core.Common.Data;
using QV.Core.Common.Protocol.Data;
using QV.Core.Network.Download.Protocol.Data;
using QV.Core.Serializable.Data;
using QV.Core.Utils;

namespace QV.Core.Network.Download.Data;

/// <summary>Describes the files of a version.</summary>
public sealed class DownloadDesc : JsonData<DownloadDesc>, IDownloadDesc<DownloadFileDesc>
{
    public string? dateTxt;
    public string? author;
    public SAssetVersion patchVer = SAssetVersion.Create(1, 0, 0);
    public SAssetVersion originVer = SAssetVersion.Create(1, 0, 0);
    public byte descVer;
    public long totalSize;
    public uint crc;
    public int totalCount;
    public List<DownloadFileDesc> list = [];

    public string? Date => dateTxt;
    public string? Author => author;
    public SAssetVersion PathVer => patchVer;
    public SAssetVersion OriginVer => originVer;
    public byte DescVer => descVer;
    public long TotalSize => totalSize;
    public uint Crc => crc;
    public int TotalCount => totalCount;
    public List<DownloadFileDesc> List => list;
    public override bool Valid => !string.IsNullOrEmpty(dateTxt) && crc != 0;

    public static DownloadDesc? Create(
        string? date, string? originVersion, string? pathVersion, byte descriptionVersion, int totalCount, long totalSize, uint crc, string? author = null) =>
        string.IsNullOrEmpty(date) || string.IsNullOrEmpty(originVersion) || string.IsNullOrEmpty(pathVersion) ? null : new()
        {
            dateTxt = date,
            author = author,
            originVer = SAssetVersion.Decode(originVersion),
            patchVer = SAssetVersion.Decode(pathVersion),
            descVer = descriptionVersion,
            totalCount = totalCount,
            totalSize = totalSize,
            crc = crc,
        };

    public void AddDownloadFileDesc(DownloadFileDesc? fileDesc)
    {
        if (fileDesc is null)
            throw new DownloadDescException("The desc of file is null!");
        if (!fileDesc.Valid)
            throw new DownloadDescException($"The desc of file is invalid!(Desc:{fileDesc})");
        if (list.Contains(fileDesc))
            throw new DownloadDescException($"The desc of file had been exist!(Desc:{fileDesc})");
        list.Add(fileDesc);
    }

    public override void Clear()
    {
        base.Clear();
        dateTxt = author = null;
        patchVer.Clear();
        originVer.Clear();
        descVer = 0;
        totalSize = 0;
        crc = 0;
        totalCount = 0;
        list.Clear();
    }

    protected override void CopyValues(IJsonData data, bool import)
    {
        if (data is not IDownloadDesc<DownloadFileDesc> other)
            return;
        dateTxt = UpdateValue(dateTxt, other.Date, import);
        author = UpdateValue(author, other.Author, import);
        UpdateNested(originVer, other.OriginVer, import);
        UpdateNested(patchVer, other.PathVer, import);
        descVer = UpdateValue(descVer, other.DescVer, import);
        totalSize = UpdateValue(totalSize, other.TotalSize, import);
        totalCount = UpdateValue(totalCount, other.TotalCount, import);
        crc = UpdateValue(crc, other.Crc, import);
        list = UpdateValue(list, [.. other.List], import);
    }
}

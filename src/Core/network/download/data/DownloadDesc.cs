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
        string? iDate, string? iOriginVer, string? iPathVer, byte iDescVer, int iTotalCount, long iTotalSize, uint iCrc, string? iAuthor = null) =>
        string.IsNullOrEmpty(iDate) || string.IsNullOrEmpty(iOriginVer) || string.IsNullOrEmpty(iPathVer) ? null : new()
        {
            dateTxt = iDate,
            author = iAuthor,
            originVer = SAssetVersion.Decode(iOriginVer),
            patchVer = SAssetVersion.Decode(iPathVer),
            descVer = iDescVer,
            totalCount = iTotalCount,
            totalSize = iTotalSize,
            crc = iCrc,
        };

    public void AddDownloadFileDesc(DownloadFileDesc? iFileDesc)
    {
        if (iFileDesc is null)
            throw new DownloadDescException("The desc of file is null!");
        if (!iFileDesc.Valid)
            throw new DownloadDescException($"The desc of file is invalid!(Desc:{iFileDesc})");
        if (list.Contains(iFileDesc))
            throw new DownloadDescException($"The desc of file had been exist!(Desc:{iFileDesc})");
        list.Add(iFileDesc);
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

    public override bool ApplyData(IJsonData? iData, bool iImport)
    {
        if (iData is not { Valid: true })
            return false;
        base.ApplyData(iData, iImport);
        if (iData is IDownloadDesc<DownloadFileDesc> other)
        {
            dateTxt = UpdateValue(dateTxt, other.Date, iImport);
            author = UpdateValue(author, other.Author, iImport);
            UpdateNested(originVer, other.OriginVer, iImport);
            UpdateNested(patchVer, other.PathVer, iImport);
            descVer = UpdateValue(descVer, other.DescVer, iImport);
            totalSize = UpdateValue(totalSize, other.TotalSize, iImport);
            totalCount = UpdateValue(totalCount, other.TotalCount, iImport);
            crc = UpdateValue(crc, other.Crc, iImport);
            list = UpdateValue(list, other.List, iImport);
        }
        return Dirty;
    }
}

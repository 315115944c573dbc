using QV.Core.Common.Data;
using QV.Core.Common.Protocol.Data;
using QV.Core.Network.Download.Protocol.Data;
using QV.Core.Utils;

namespace QV.Core.Network.Download.Data;

/// <summary>A file to download: its URL, its destination and its checksums.</summary>
public sealed partial class DownloadInfo : JsonData<DownloadInfo>, IDownloadInfo
{
    public int Id;
    public string? url;
    public string? fileName;
    public string? version;
    public string? downloadPath;
    public string? savePath;
    public long size;
    public long crcCheckCode;
    public string? md5CheckCode;
    private int _downloadStatus;

    public int ID { get => Id; set => Id = value; }
    public string? URL => url;

    /// <summary>The same for all versions of a file.</summary>
    public string? FileName => fileName;

    public string? Version => version;
    public string? DownloadPath => downloadPath;
    public string? SavePath => savePath;
    public long Size { get => size; set => size = value; }
    public long CrcCheckCode => crcCheckCode;
    public string? Md5CheckCode => md5CheckCode;
    public long CostTime { get; set; }

    public override bool Valid => size > 0 && !(string.IsNullOrEmpty(url) || string.IsNullOrEmpty(version) || string.IsNullOrEmpty(downloadPath) ||
        string.IsNullOrEmpty(savePath) || string.IsNullOrEmpty(fileName));

    public bool Downloading { get => Has(DownloadStatus.Downloading); set => Mark(DownloadStatus.Downloading, value, DownloadStatus.Downloaded); }

    public bool Downloaded { get => Has(DownloadStatus.Downloaded); set => Mark(DownloadStatus.Downloaded, value, DownloadStatus.Downloading); }

    public bool Decompressing { get => Has(DownloadStatus.Decompressing); set => Mark(DownloadStatus.Decompressing, value, DownloadStatus.Decompressed); }

    public bool Decompressed { get => Has(DownloadStatus.Decompressed); set => Mark(DownloadStatus.Decompressed, value, DownloadStatus.Decompressing); }

    public static IDownloadInfo? Create(
        string? url, string? version, string? downloadPath, string? savePath, long size, long crcCheckCode, string? md5CheckCode = null)
    {
        var info = new DownloadInfo();
        return info.Init(url, version, downloadPath, savePath, size, crcCheckCode, md5CheckCode) ? info : null;
    }

    /// <summary>Returns false and stores nothing if the URL, a path, the size or both checksums are missing.</summary>
    public bool Init(
        string? url, string? version, string? downloadPath, string? savePath, long size, long crcCheckCode, string? md5CheckCode)
    {
        if (string.IsNullOrEmpty(url) || string.IsNullOrEmpty(downloadPath) || string.IsNullOrEmpty(savePath) || size <= 0 ||
            crcCheckCode <= 0 && string.IsNullOrEmpty(md5CheckCode))
            return false;
        this.url = url;
        this.version = version;
        this.downloadPath = downloadPath;
        this.savePath = savePath;
        this.size = size;
        (this.crcCheckCode, this.md5CheckCode, fileName) = (crcCheckCode, md5CheckCode, KeyOf(url, version));
        Downloaded = false;
        return true;
    }

    public bool Take()
    {
        var taken = (int)(DownloadStatus.Downloading | DownloadStatus.Downloaded);
        var before = Volatile.Read(ref _downloadStatus);
        return (before & taken) == 0 &&
            Interlocked.CompareExchange(ref _downloadStatus, before | (int)DownloadStatus.Downloading, before) == before;
    }

    public override void Clear()
    {
        base.Clear();
        CostTime = size = crcCheckCode = 0;
        url = fileName = version = downloadPath = savePath = md5CheckCode = null;
    }

    protected override void CopyValues(IJsonData data, bool import)
    {
        if (data is not IDownloadInfo other)
            return;
        url = UpdateValue(url, other.URL, import);
        downloadPath = UpdateValue(downloadPath, other.DownloadPath, import);
        savePath = UpdateValue(savePath, other.SavePath, import);
        fileName = UpdateValue(fileName, other.FileName, import);
        version = UpdateValue(version, other.Version, import);
        size = UpdateValue(size, other.Size, import);
        crcCheckCode = UpdateValue(crcCheckCode, other.CrcCheckCode, import);
        md5CheckCode = UpdateValue(md5CheckCode, other.Md5CheckCode, import);
    }

    // The part of the URL after the version's folder.
    private static string? KeyOf(string address, string? version)
    {
        var at = string.IsNullOrEmpty(version) ? -1 : address.IndexOf(version, StringComparison.Ordinal);
        var start = at + (version?.Length ?? 0) + 1;
        return at >= 0 && start < address.Length ? address[start..] : UtilsIo.GetFileNameByUrl(address);
    }

    private bool Has(DownloadStatus status) => (Volatile.Read(ref _downloadStatus) & (int)status) != 0;

    // Atomic, since several threads read and write the status.
    private void Mark(DownloadStatus status, bool on, DownloadStatus opposite)
    {
        int before, after;
        do
        {
            before = Volatile.Read(ref _downloadStatus);
            after = on ? before & ~(int)opposite | (int)status : before & ~(int)status;
        }
        while (Interlocked.CompareExchange(ref _downloadStatus, after, before) != before);
    }
}

using QV.Core.Network.Download.Protocol.Data;

namespace QV.Core.Network.Download.Data;

/// <summary>The versions of one file as a linked list; each needs the one before it.</summary>
public sealed partial class DownloadInfo
{
    /// <summary>The next version.</summary>
    public IDownloadInfo? Patch { get; private set; }

    public int TotalCount => Valid ? Chain().Count() : 0;

    public long TotalSize => Valid ? Chain().Sum(info => info.Size) : 0;

    public int DownloadedCount => Valid ? Arrived().Count() : 0;

    public long DownloadedSize => Valid ? Arrived().Sum(info => info.Size) : 0;

    public bool AllDownloaded => Chain().All(HasArrived);

    public void SetPatch(IDownloadInfo? patch) => Patch = patch;

    private static bool HasArrived(IDownloadInfo info) => info is { Valid: true, Downloaded: true };

    private IEnumerable<IDownloadInfo> Chain()
    {
        for (IDownloadInfo? info = this; info is not null; info = info.Patch)
            yield return info;
    }

    private IEnumerable<IDownloadInfo> Arrived() => Chain().TakeWhile(HasArrived);
}

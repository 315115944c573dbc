using QV.Core.Network.Download.Data;
using QV.Core.Network.Download.Protocol.Control;
using QV.Core.Network.Download.Protocol.Data;
using QV.Core.Serializable.Data;
using QV.Core.Utils;

namespace QV.Core.Network.Download.Control;

/// <summary>
/// Downloads a list of files with a fixed number of downloaders, and reports the progress from its own thread. Each instance serves one run.
/// </summary>
public sealed partial class DownloadManager : Threader.Threader, IDownloadManager
{
    private const int DefaultThreads = 10;
    private const int BufferSize = 2048;
    private const int TimeOutSeconds = 30;

    private readonly Lock _lock = new();
    private readonly Lock _steering = new();
    private readonly List<IDownloadInfo> _downloadTargets = [];

    // The first failure: a later success of another downloader must not hide it.
    private (DownloadState State, string? Why)? _failure;

    // How often the line has broken since the download had reached so many bytes.
    private float _breaks;
    private long _reached;

    private bool _hasEnded;

    public DownloadProgress? Progress { get; private set; }
    public DownloadFailed? Failed { get; private set; }
    public DownloadState State { get; private set; } = DownloadState.Ok;
    public string? StateDes { get; private set; }
    public int DownloadedCount { get; private set; }
    public int TotalCount { get; private set; }
    public long DownloadedSize { get; private set; }
    public long TotalSize { get; private set; }
    public DownloadSpeed? Speed { get; private set; }
    public IDownloader[]? Downloaders { get; private set; }
    public int IdleDownloaderCount { get; private set; }
    public int ThreaderMaxNun => Downloaders?.Length ?? DefaultThreads;
    public int RunningChildThreaderCount => Downloaders?.Count(downloader => downloader.Executing) ?? 0;

    public static DownloadManager Create(int retry, int threads, bool moveFile, int options, DownloadDecompressed? decompressed)
    {
        var manager = new DownloadManager();
        manager.Init(retry, threads, moveFile, options, decompressed);
        return manager;
    }

    public void Init(int retry, int maxThreads, bool moveFile, int options, DownloadDecompressed? decompressed)
    {
        if (Initialized)
            return;
        Downloaders = [.. Enumerable.Range(0, maxThreads).Select(i => Downloader.Create(
            i, OnDownloaderCompleted, options, decompressed, retry, moveFile, BufferSize, TimeOutSeconds, ThreadPriority.Normal))];
        Init(null, null, null);
    }

    public void StartDownload(List<IDownloadInfo>? targets, DownloadProgress? progress, DownloadFailed? failed)
    {
        if (!InitDownloadTargets(targets))
        {
            Error("StartDownload():InitDownloadQueue():Failed!");
            return;
        }
        Speed = DownloadSpeed.Create(UtilsTime.GetCurDateTimeTicks(), ThreaderMaxNun);
        (Progress, Failed) = (progress, failed);
        Execute();
    }

    public override void Pause()
    {
        lock (_steering)
        {
            base.Pause();
            Each(downloader => downloader.Pause());
        }
    }

    public override void Resume()
    {
        lock (_steering)
        {
            base.Resume();
            Each(downloader => downloader.Resume());
        }
    }

    public override void Cancel()
    {
        Each(downloader => downloader.Cancel());
        base.Cancel();
    }

    public override void Abort()
    {
        lock (_steering)
        {
            base.Abort();
            Each(downloader => downloader.Abort());
        }
    }

    public override void Dispose()
    {
        base.Dispose();
        Each(downloader => downloader.Stop());
        lock (_lock)
        {
            Downloaders = null;
            _downloadTargets.Clear();
            (TotalCount, TotalSize) = (0, 0);
        }
    }

    public static int GetDownloadTargetVerValue(string? version) => string.IsNullOrEmpty(version) ? 0 : SAssetVersion.Decode(version).VersionValue;

    /// <summary>Claims the next file that no downloader has yet.</summary>
    public IDownloadInfo? GetNextDownloadTarget()
    {
        lock (_lock)
            return _downloadTargets.Find(target => target.Valid && target.Take());
    }

    // A pause or an end that came while the downloader was being started has missed it.
    private void Follow(IDownloader downloader)
    {
        lock (_steering)
            if (Stopped || Interrupted || Canceled)
                downloader.Abort();
            else if (Paused)
                downloader.Pause();
    }

    private void Each(Action<IDownloader> act)
    {
        foreach (var downloader in Downloaders ?? [])
            act(downloader);
    }

    // Chains the versions of each file. Small files come first, so that progress shows early.
    private bool InitDownloadTargets(List<IDownloadInfo>? targets)
    {
        if (targets is not { Count: > 0 })
        {
            Error("InitDownloadQueue():There is no download target exist!");
            return false;
        }
        lock (_lock)
        {
            var heads = targets.GroupBy(target => target.FileName).Select(Chain).OfType<IDownloadInfo>().Concat(_downloadTargets)
                .OrderBy(head => head.TotalCount).ThenBy(head => head.TotalSize).ToArray();
            _downloadTargets.Clear();
            _downloadTargets.AddRange(heads);
            (TotalCount, TotalSize) = (heads.Sum(head => head.TotalCount), heads.Sum(head => head.TotalSize));
        }
        return TotalCount > 0 && TotalSize > 0;
    }

    private static IDownloadInfo? Chain(IEnumerable<IDownloadInfo> versions)
    {
        var chain = versions.Where(target => target.Valid).OrderBy(target => GetDownloadTargetVerValue(target.Version)).ToArray();
        for (var i = 0; i < chain.Length - 1; i++)
            chain[i].SetPatch(chain[i + 1]);
        return chain.FirstOrDefault();
    }
}

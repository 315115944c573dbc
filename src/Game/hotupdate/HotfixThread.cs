using QV.Core.Network.Download.Control;
using QV.Core.Network.Download.Data;
using QV.Core.Network.Download.Protocol.Control;
using QV.Core.Network.Download.Protocol.Data;
using QV.Core.Utils;

/// <summary>Runs the updater's download threads, and reports their progress to the view.</summary>
public class HotfixThread
{
    private readonly DownloadReport _report = new();
    private DownloadManager? _downloadManager;
    private Action? _finish;

    /// <summary>Whether files are being downloaded, so that their progress is shown and not the step's.</summary>
    public bool isSwitchThread;

    public List<DownloadInfo> downloadInfos = [];
    public int ThreaderNum { get; set; } = 5;
    public int Retry { get; set; } = 10;

    /// <summary>Whether the last run ended because a complete file differed from its description.</summary>
    public bool HasWrongFile { get; private set; }

    /// <summary>Whether it ended because a file couldn't be written.</summary>
    public bool CanNotWrite { get; private set; }

    /// <summary>Whether the view must read the progress again.</summary>
    public bool NeedRefresh { get; private set; } = true;

    /// <summary>The file that was downloaded last.</summary>
    public virtual string? DownloadStatus { get => _report.DownloadStatus; set => _report.DownloadStatus = value; }

    public void Init(Action finish)
    {
        StopDownload();
        _finish = finish;
        NeedRefresh = true;
        HasWrongFile = CanNotWrite = false;
        _downloadManager = MakeManager();
    }

    public void StartDownload() => (_downloadManager ??= MakeManager()).StartDownload([.. downloadInfos], OnDownloadProgress, null);

    public string? CalcProgressStatus(out float progress) => _report.Describe(_downloadManager?.Speed, GetDownloadDisplayOptions(), out progress);

    /// <summary>Calls back when everything has been downloaded.</summary>
    public void UpdateProgressStatus(string? status, float progress)
    {
        NeedRefresh = progress < 1;
        if (!NeedRefresh)
            _finish?.Invoke();
    }

    /// <summary>Reports an aborted run, once, and releases it.</summary>
    public void DownloadingError(Action action)
    {
        if (_downloadManager is not { } manager)
            return;
        // A retry would fail in the same way. A file that is too long has the wrong checksum, too, but is worth one.
        var downloaders = manager.Downloaders ?? [];
        HasWrongFile = downloaders.Any(file => file.State == DownloadState.CheckCodeNotMatch && file.DownloadedSize == file.TotalSize);
        // Another program may hold a file for a moment, so the second attempt decides.
        CanNotWrite = downloaders.Any(file => file.State == DownloadState.Exception && file.RetryCount <= Math.Max(0, file.RetryMaxNum - 2));
        if (!HasWrongFile && !CanNotWrite && (manager.Executing || manager.State == DownloadState.Ok))
            return;
        var text = $"DownloadingError():State:{manager.State}(Executing:{manager.Executing}) Des:{manager.StateDes}";
        Log.Error($"[{nameof(HotfixThread)}] {text}");
        var error = new ErrorCQR();
        error.Init(text);
        error.SendConnect();
        StopDownload();
        action();
    }

    public void PauseDownload() => _downloadManager?.Pause();

    public void ResumeDownload() => _downloadManager?.Resume();

    public void CancelDownload()
    {
        _downloadManager?.Cancel();
        _downloadManager = null;
    }

    public void StopDownload()
    {
        isSwitchThread = false;
        _report.Clear();
        // Threads that are still writing would interfere with the next attempt.
        _downloadManager?.Abort();
        _downloadManager?.Dispose();
        _downloadManager = null;
    }

    protected virtual int GetDownloadDisplayOptions() => (int)UtilsMath.DownloadDisplayOptions.Default;

    // A large file takes minutes on a slow line, so its progress counts too. Only verified files fill the bar, since that starts the installation.
    private void OnDownloadProgress(int count, int totalCount, long size, long totalSize, long time, IDownloadInfo? current)
    {
        var partial = (_downloadManager?.Downloaders ?? []).Where(file => file.Target is { Downloaded: false }).Sum(file => file.DownloadedSize);
        _report.OnDownloadProgress(count, totalCount, Math.Max(size, Math.Min(size + partial, totalSize / 100 * 99)), totalSize, time, current);
    }

    // Packs are expanded only when all have been downloaded: half an update would be worse than none.
    private DownloadManager MakeManager() =>
        DownloadManager.Create(Retry, ThreaderNum, false, (int)(DownloadOptions.ResFullDownload | DownloadOptions.Resume), static _ => true);
}

using QV.Core.Network.Download.Control;
using QV.Core.Network.Download.Data;
using QV.Core.Network.Download.Protocol.Control;
using QV.Core.Network.Download.Protocol.Data;
using QV.Core.Utils;

/// <summary>Stands between the updater and the threads that fetch its files: they report here, and the view looks here.</summary>
public class HotfixThread
{
    private static readonly Lock _safeLock = new();

    private DownloadManager? _downloadManager;
    private (int Count, int TotalCount, long Size, long TotalSize) progress;
    private Action? finish;

    /// <summary>The files are being fetched, so that their progress counts and not the step's.</summary>
    public bool isSwitchThread;

    public List<DownloadInfo> downloadInfos = [];
    public int ThreaderNum { get; set; } = 5;
    public int Retry { get; set; } = 10;

    /// <summary>Whether the view shall look again.</summary>
    public bool NeedRefresh { get; private set; } = true;

    /// <summary>The file that arrived last.</summary>
    public virtual string? DownloadStatus { get; private set; }

    public void Init(Action finish)
    {
        StopDownload();
        (this.finish, NeedRefresh) = (finish, true);
        _downloadManager = DownloadManager.Create(Retry, ThreaderNum, false, (int)DownloadOptions.ResFullDownload, null);
    }

    public void StartDownload() => _downloadManager!.StartDownload([.. downloadInfos], OnDownloadProgress, null);

    public string? CalcProgressStatus(out float oProgress)
    {
        oProgress = 0;
        if (_downloadManager?.Speed is not { } speed)
            return null;
        lock (_safeLock)
            return UtilsMath.GetDownloadDisplayTxt(
                progress.Count, progress.TotalCount, progress.Size, progress.TotalSize, speed, out oProgress, GetDownloadDisplayOptions());
    }

    /// <summary>Calls back when everything has arrived.</summary>
    public void UpdateProgressStatus(string? status, float progress)
    {
        NeedRefresh = progress < 1;
        if (!NeedRefresh)
            finish?.Invoke();
    }

    /// <summary>Tells once of a run that ended too early, and lets go of it.</summary>
    public void DownloadingError(Action action)
    {
        if (_downloadManager is not { Executing: false, State: not DownloadState.Ok } manager)
            return;
        var text = $"DownloadingError():State:{manager.State}(Executing:{manager.Executing}) Des:{manager.StateDes}";
        Log.Error($"[{nameof(HotfixThread)}] {text}");
        var report = new ErrorCQR();
        report.Init(text);
        report.SendConnect();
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
        lock (_safeLock)
            progress = default;
        _downloadManager?.Dispose();
        _downloadManager = null;
    }

    protected virtual int GetDownloadDisplayOptions() => (int)UtilsMath.DownloadDisplayOptions.Default;

    private void OnDownloadProgress(
        int iDownloadedCount, int iTotalCount, long iDownloadedSize, long iTotalSize, long iCostTime, IDownloadInfo? iCurrent)
    {
        lock (_safeLock)
        {
            progress = (iDownloadedCount, iTotalCount, iDownloadedSize, iTotalSize);
            if (!string.IsNullOrEmpty(iCurrent?.FileName))
                DownloadStatus = $"{iCurrent.FileName}({UtilsMath.GetDataDisplaySize(iCurrent.Size, true)})";
        }
    }
}

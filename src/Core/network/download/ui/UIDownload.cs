using System.Diagnostics;
using Engine;
using QV.Core.Extend;
using QV.Core.Network.Download.Control;
using QV.Core.Network.Download.Data;
using QV.Core.Network.Download.Protocol.Control;
using QV.Core.Network.Download.Protocol.Data;
using QV.Core.Utils;

namespace QV.Core.Network.Download.UI;

/// <summary>Downloads the files that a derived view names, and shows the progress in a bar and two texts. The game doesn't use this.</summary>
public abstract class UIDownload : Component
{
    private readonly DownloadReport _report = new();
    private DownloadManager? _downloadManager;

    public Slider? DownloadBar { get; set; }
    public Label? ProgressStatus { get; set; }
    public Label? DownloadTxtStatus { get; set; }

    /// <summary>Whether downloads continue while the game is in the background.</summary>
    public bool AllowBackground { get; set; }

    public Stopwatch TimeWatch { get; } = new();
    public int ThreaderNum { get; set; } = 5;
    public int Retry { get; set; } = 3;
    public int DownloadedCount => _report.DownloadedCount;
    public int TotalCount => _report.TotalCount;
    public long DownloadedSize => _report.DownloadedSize;
    public long TotalSize => _report.TotalSize;
    public long CostTime => _report.CostTime;
    public virtual string? DownloadStatus { get => _report.DownloadStatus; set => _report.DownloadStatus = value; }
    public bool NeedRefresh { get; private set; } = true;

    public void StartDownload()
    {
        if (GenerateDownloadTargets() is not { Count: > 0 } targets)
        {
            this.Error("StartDownload():There is no target to download!");
            return;
        }
        NeedRefresh = true;
        // Each manager serves one run, and the last one's progress isn't this one's.
        if (_downloadManager is null or { Stopped: true })
            StopDownload();
        _downloadManager ??= CreateManager();
        _downloadManager.StartDownload(targets, _report.OnDownloadProgress, null);
    }

    public void CancelDownload()
    {
        WithManager(manager => manager.Cancel(), nameof(CancelDownload));
        _downloadManager = null;
    }

    public void PauseDownload() => WithManager(manager => manager.Pause(), nameof(PauseDownload));

    public void ResumeDownload() => WithManager(manager => manager.Resume(), nameof(ResumeDownload));

    public void StopDownload()
    {
        _report.Clear();
        UpdateProgress(0);
        foreach (var text in new[] { ProgressStatus, DownloadTxtStatus })
            if (Alive(text))
                text.Text = "";
        // A downloader that is still writing would interfere with the next attempt.
        _downloadManager?.Abort();
        _downloadManager?.Dispose();
        _downloadManager = null;
    }

    protected abstract List<IDownloadInfo> GenerateDownloadTargets();

    protected virtual int GetDownloadDisplayOptions() => (int)UtilsMath.DownloadDisplayOptions.Full;

    protected virtual string? CalcProgressStatus(out float progress) => _report.Describe(_downloadManager?.Speed, GetDownloadDisplayOptions(), out progress);

    protected virtual void UpdateProgress(float progress)
    {
        if (Alive(DownloadBar))
            DownloadBar.Value = progress;
    }

    protected virtual void UpdateDownloadStatus(string? status)
    {
        if (Alive(DownloadTxtStatus) && !string.IsNullOrEmpty(status))
            DownloadTxtStatus.Text = status;
    }

    protected virtual void UpdateProgressStatus(string? status, float progress)
    {
        if (progress > 1 || !Alive(ProgressStatus) || string.IsNullOrEmpty(status))
            return;
        ProgressStatus.Text = status;
        if (progress >= 1)
            (_downloadManager, NeedRefresh) = (null, false);
    }

    protected override void OnCreated()
    {
        _downloadManager = CreateManager();
        TimeWatch.Start();
    }

    protected override void OnDisabled() => StopDownload();

    protected override void OnPause(bool paused)
    {
        if (_downloadManager is not { Executing: true } manager)
            return;
        this.Error("OnApplicationPause():{0}", paused ? "切到后台" : "返回游戏");
        if (AllowBackground || manager.Paused == paused)
            return;
        if (paused)
            manager.Pause();
        else
            manager.Resume();
    }

    protected override void OnQuit()
    {
        this.Error("OnApplicationQuit()");
        StopDownload();
    }

    protected override void OnFrame()
    {
        if (!NeedRefresh)
            return;
        var text = CalcProgressStatus(out var progress);
        UpdateProgress(progress);
        UpdateProgressStatus(text, progress);
        UpdateDownloadStatus(DownloadStatus);
    }

    private DownloadManager CreateManager() => DownloadManager.Create(Retry, ThreaderNum, false, (int)DownloadOptions.ResFullDownload, null);

    private void WithManager(Action<DownloadManager> act, string name)
    {
        if (_downloadManager is { } manager)
            act(manager);
        else
            this.Error("{0}():The DownloadManager has not been initialized yet", name);
    }
}

using QV.Core.Network.Download.Data;
using QV.Core.Network.Download.Protocol.Control;
using QV.Core.Network.Download.Protocol.Data;
using QV.Core.Utils;

namespace QV.Core.Network.Download.Control;

public sealed partial class DownloadManager
{
    private const int RefreshPause = 100;

    public int CalcIdleDownloaderCount()
    {
        if (Downloaders is { Length: > 0 } all)
            return all.Count(downloader => !downloader.Executing);
        Error("GetIdleDownloaderCount():There is no downloader left!");
        return 0;
    }

    public IDownloader? GetNextIdleDownloader()
    {
        if (Downloaders is { Length: > 0 } all)
            return System.Array.Find(all, downloader => !downloader.Executing);
        Error("GetNextIdleDownloader():There is no downloader left!");
        return null;
    }

    public override bool PrevExecute()
    {
        if (base.PrevExecute())
            return true;
        IdleDownloaderCount = CalcIdleDownloaderCount();
        if (IdleDownloaderCount > 0 || _failure is not null)
            return false;
        Refresh();
        return true;
    }

    public override bool CurExecute()
    {
        for (var i = 0; i < IdleDownloaderCount && _failure is null; i++)
        {
            if (GetNextIdleDownloader() is not { } downloader)
                continue;
            if (GetNextDownloadTarget() is not { } target)
                break;
            if (downloader.Start(target))
            {
                Follow(downloader);
                continue;
            }
            Error("CurExecute():Downloader Start Failed!(Downloader(Index:{0} State:{1} Desc:{2})\nTarget:{3})",
                downloader.Index, downloader.State, downloader.StateDesc, target);
            lock (_lock)
                _failure ??= (downloader.State, downloader.StateDesc);
            Refresh();
            return false;
        }
        Refresh();
        return true;
    }

    public override bool NextExecute(bool succeed)
    {
        if (succeed && base.NextExecute(succeed) && _failure is null && IsIncomplete())
            return true;
        // Downloaders may still report, but can't change the result any more.
        lock (_lock)
        {
            _hasEnded = true;
            if (_failure is { } reason)
                (State, StateDes) = reason;
        }
        return false;
    }

    // An exception on the manager's own thread ends the run, too, and callers wait for all bytes or for a failure.
    public override void OnFinished()
    {
        lock (_lock)
            if (State == DownloadState.Ok && DownloadedSize != TotalSize)
                (State, StateDes) = (DownloadState.Failed, "The download has ended early.");
    }

    private bool IsIncomplete()
    {
        lock (_lock)
            if (_downloadTargets.Exists(target => target is { Valid: true, Downloading: false, Downloaded: false }))
                return true;
        Refresh();
        return DownloadedSize != TotalSize;
    }

    private IDownloadInfo? OnDownloaderCompleted(DownloadState state, IDownloader downloader, string? message)
    {
        var target = downloader.Target;
        lock (_lock)
        {
            if (!_hasEnded)
                (State, StateDes) = (state, message);
            if (state != DownloadState.Ok && (downloader.RetryCount <= 1 || IsCrawling(downloader.RetryMaxNum)))
                _failure ??= (state, message);
        }
        if (state != DownloadState.Ok)
        {
            Error("OnDownloaderCompleted():Failed!(State:{0} Message:{1}\nTarget:{2})",
                state, string.IsNullOrEmpty(message) ? "-" : message, target?.ToString() ?? "null");
            return null;
        }
        if (target is { Valid: true })
        {
            target.Downloaded = true;
            Speed?.AddSpeedPoint(DownloadSpeedUnit.Create(target.FileName, target.Size, UtilsTime.GetCurDateTimeTicks()));
        }
        return _failure is null ? GetNextDownloadTarget() : null;
    }

    // Each file has its own attempts, so on a bad line many small files would take hours before the player is asked.
    private bool IsCrawling(int attempts)
    {
        var arrived = DownloadedSize + (Downloaders ?? []).Where(file => file.Target is { Downloaded: false }).Sum(file => file.DownloadedSize);
        if (arrived >= _reached + TotalSize / 10)
            (_reached, _breaks) = (arrived, 0);
        // A break fails all running downloaders.
        _breaks += 1f / Math.Max(1, RunningChildThreaderCount);
        return _breaks > attempts;
    }

    // Calls the progress callback outside the lock.
    private void Refresh()
    {
        int count;
        long size;
        IDownloadInfo? current;
        lock (_lock)
        {
            count = _downloadTargets.Sum(target => target.DownloadedCount);
            size = _downloadTargets.Sum(target => target.DownloadedSize);
            current = _downloadTargets.FindLast(target => target is { Valid: true, AllDownloaded: true });
        }
        Progress?.Invoke(count, TotalCount, size, TotalSize, CostTime, current);
        (DownloadedCount, DownloadedSize) = (count, size);
        Aborted.WaitHandle.WaitOne(RefreshPause);
    }
}

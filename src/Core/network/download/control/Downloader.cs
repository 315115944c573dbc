using QV.Core.Network.Download.Protocol.Control;
using QV.Core.Network.Download.Protocol.Data;
using QV.Core.Threader.Protocol;
using QV.Core.Utils;

namespace QV.Core.Network.Download.Control;

/// <summary>Downloads one file at a time, verifies it, moves or unpacks it, and asks its owner for the next one.</summary>
public sealed partial class Downloader : Threader.Threader, IDownloader
{
    private const int WaitAfterFailure = 10000;

    private int _maxAttempts = 1;
    private long _reached;

    public int Index { get; private set; } = -1;
    public DownloadState State { get; private set; } = DownloadState.None;
    public string? StateDesc { get; private set; }
    public int Options { get; private set; } = (int)DownloadOptions.ResFullDownload;
    public bool UseThread => Has(DownloadOptions.UseThread);
    public bool Retry => Has(DownloadOptions.Retry);
    public bool SizeCheck => Has(DownloadOptions.SizeCheck);
    public bool DstDirExistCheck => Has(DownloadOptions.DstDirExistCheck);
    public bool CrcCheck => Has(DownloadOptions.CrcCheck);
    public bool Md5Check => Has(DownloadOptions.Md5Check);
    public bool Decompressed => Has(DownloadOptions.Decompressed);

    /// <summary>The number of attempts for each file. One that is resumed has them all again whenever it has grown.</summary>
    public int RetryMaxNum
    {
        get => _maxAttempts;
        set => RetryCount = _maxAttempts = Math.Max(1, value);
    }

    /// <summary>The number of attempts left.</summary>
    public int RetryCount { get; private set; }

    public int BufferSize { get; private set; } = 2048;

    /// <summary>In seconds.</summary>
    public int TimeOut { get; set; }

    public bool MoveFile { get; private set; }
    public DecodeType Decode { get; private set; } = DecodeType.Jab;
    public IDownloadInfo? Target { get; private set; }
    public string? DownloadUrl => Target?.URL;
    public long DownloadedSize { get; private set; }

    public long TotalSize
    {
        get => Target?.Size ?? 0;
        set
        {
            if (Target is not null)
                Target.Size = value;
        }
    }

    public string? FileName => Target?.FileName;
    public string? DownloadPath => Target?.DownloadPath;
    public string? SavePath => Target?.SavePath;
    public long CrcCheckCode => Target?.CrcCheckCode ?? -1;
    public string? Md5CheckCode => Target?.Md5CheckCode;
    public DownloaderCompleted? Completed { get; private set; }
    public DownloadDecompressed? DoDecompressed { get; private set; }

    public static IDownloader Create(
        int index, DownloaderCompleted? onCompleted, int options, DownloadDecompressed? decompressed, int retry, bool moveFile,
        int bufferSize, int timeout, ThreadPriority priority)
    {
        var downloader = new Downloader
        {
            Index = index,
            Completed = onCompleted,
            Options = options,
            DoDecompressed = decompressed,
            RetryMaxNum = retry,
            MoveFile = moveFile,
            BufferSize = bufferSize,
            TimeOut = timeout,
            Priority = priority,
        };
        downloader.Init(null, null, null);
        return downloader;
    }

    public override bool Init(ThreadCurOperation? current, ThreadPrevOperation? previous, ThreadNextOperation? next)
    {
        (Target, State) = (null, DownloadState.Ok);
        Stopped = Paused = Canceled = false;
        if (!Retry)
            RetryMaxNum = 1;
        return base.Init(current, previous, next);
    }

    public override string GetThreaderName() => $"Downloader_{Index}";

    public bool Start(IDownloadInfo? target)
    {
        if (ResetTarget(target, false))
        {
            Execute(Completed);
            return true;
        }
        DoFailed(DownloadState.Failed, target?.ToString(), "Start");
        return false;
    }

    /// <summary>Starts the download, on a separate thread or synchronously.</summary>
    public void Execute(DownloaderCompleted? onCompleted)
    {
        if (UseThread)
        {
            Execute();
            return;
        }
        if (!CurExecute())
            DoFailed(State, $"{StateDesc}\nTarget:{FileName} Retry:{RetryCount}/{_maxAttempts}", "Execute");
        else if (!Interrupted)
            onCompleted?.Invoke(State, this, StateDesc);
        (Stopped, Executing) = (true, false);
    }

    public override bool PrevExecute() => base.PrevExecute() || Target is not { Valid: true };

    public override bool CurExecute()
    {
        var succeeded = false;
        while (!succeeded && RetryCount > 0 && !Canceled && !Interrupted && !Aborted.IsCancellationRequested)
        {
            State = DownloadState.Ok;
            WriteToFile(DownloadUrl!, DownloadPath!, SavePath!);
            if (State == DownloadState.Ok)
            {
                StopWatch();
                Target!.CostTime = CostTime;
                succeeded = true;
            }
            else
                WaitForNextAttempt();
        }
        return succeeded;
    }

    /// <summary>Continues with the file's next version, otherwise with the next file from the owner.</summary>
    public override bool NextExecute(bool succeed)
    {
        if (!succeed || !base.NextExecute(succeed))
            return false;
        Target!.Downloaded = true;
        var next = Target.Patch is { Valid: true } patch ? patch : Completed?.Invoke(State, this, StateDesc);
        return next is { Valid: true } && ResetTarget(next, true);
    }

    public override void Dispose()
    {
        base.Dispose();
        Target = null;
        DownloadedSize = 0;
        Options = 0;
        MoveFile = false;
        TimeOut = 0;
        BufferSize = 0;
        _maxAttempts = 1;
        RetryCount = 0;
    }

    public bool ResetTarget(IDownloadInfo? target, bool forceContinue)
    {
        if (target is not { Valid: true })
        {
            Error("ResetTarget():The target info is null or invalid!");
            return false;
        }
        if (!forceContinue && Executing)
        {
            Error("ResetTarget():The downloader is still running!(Index:{0})", Index);
            return false;
        }
        Target = target;
        target.Downloading = true;
        State = DownloadState.Ok;
        DownloadedSize = _reached = 0;
        RetryCount = _maxAttempts;
        // Between two files, a request to pause or stop may have come meanwhile.
        if (!forceContinue)
            Stopped = Paused = Canceled = Interrupted = false;
        return true;
    }

    private void WaitForNextAttempt()
    {
        // After the last attempt there is nothing to wait for.
        if (--RetryCount > 0)
            Aborted.WaitHandle.WaitOne(WaitAfterFailure);
        Error("CurExecute():Index:{0} OverWrite:{1} Target:{2} Retry:{3}/{4} State:{5} Desc:{6}",
            Index, !Has(DownloadOptions.Resume), FileName, RetryCount, _maxAttempts, State, StateDesc);
    }

    // Every failed attempt is reported, also when others follow.
    private void DoFailed(DownloadState state, string? description, string? tag)
    {
        if (state == DownloadState.Ok)
            return;
        State = state;
        var text = string.IsNullOrEmpty(description) ? $"{state}" : $"{state} - {description}";
        StateDesc = $"Index:{Index} {text}";
        Error("{0}", string.IsNullOrEmpty(tag) ? text : $"{tag}:{text}");
        Completed?.Invoke(State, this, StateDesc);
    }

    private bool Has(DownloadOptions option) => UtilsBytes.CheckBytes(Options, (int)option);
}

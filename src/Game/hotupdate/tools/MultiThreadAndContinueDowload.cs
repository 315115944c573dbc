using System.Collections;
using System.Globalization;
using System.Net.Http.Headers;
using System.Security.Cryptography;

/// <summary>Downloads the files of a list with up to five threads, and resumes partial files. The game doesn't use this.</summary>
public static class MultiThreadAndContinueDowload
{
    /// <summary>A file, and the offset at which to resume.</summary>
    public record DownloadInfo(string filePath, long startPos);

    private const int TimeOut = 5000;
    private const int ReadWriteTimeOut = 2000;
    private const int BuffSize = 1 << 20;

    private static List<DownloadInfo> _downloadList = [];
    private static CancellationTokenSource _stopping = new();
    private static string _remoteURL = "";
    private static string _localPath = "";
    private static int _index;
    private static int _running;
    private static long _downloadedSize;

    public static int threadMaxCount = 5;
    public static long totalSize;

    public static long currentDowloadedSize => Interlocked.Read(ref _downloadedSize);

    /// <summary>All threads have ended.</summary>
    public static bool isDownloadFinish { get; private set; }

    /// <param name="configFile">Has a line for each file: its path, MD5 and size, with "#" between them.</param>
    public static void DowloadRes(string remoteURL, string localPath, string configFile)
    {
        Destory();
        _remoteURL = remoteURL + "/";
        _localPath = localPath + "/";
        _index = 0;
        _downloadedSize = 0;
        totalSize = 0;
        isDownloadFinish = false;
        _stopping = new();
        var stop = _stopping.Token;
        foreach (var fields in File.ReadLines(configFile).Where(line => line != "").Select(line => line.Split('#')))
            List(fields[0], fields[1], long.Parse(fields[2], CultureInfo.InvariantCulture));
        _running = Math.Min(_downloadList.Count, threadMaxCount);
        for (var i = _running; i > 0; i--)
            new Thread(() => Work(stop)) { IsBackground = true, Name = $"{nameof(MultiThreadAndContinueDowload)} {i}" }.Start();
    }

    /// <summary>The MD5 hash of a file in lower-case letters.</summary>
    public static string GetMD5Value(string file)
    {
        try
        {
            using var stream = File.OpenRead(file);
            return Convert.ToHexStringLower(MD5.HashData(stream));
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            throw new IOException("md5file() fail, error:" + failure.Message, failure);
        }
    }

    public static void Destory()
    {
        _stopping.Cancel();
        _downloadList = [];
    }

    /// <summary>Downloads a text.</summary>
    public static IEnumerator DownloadFile(string url, Action<string>? success, Action<string>? fail)
    {
        using var request = WebRequest.Get(url).Send();
        while (!request.IsDone)
            yield return null;
        if (request.IsNetworkError)
            fail?.Invoke(request.Error!);
        else
            success?.Invoke(request.Text);
    }

    private static void List(string path, string digest, long size)
    {
        totalSize += size;
        var file = _localPath + path;
        var here = File.Exists(file) ? new FileInfo(file).Length : 0;
        _downloadedSize += here;
        if (File.Exists(file) && GetMD5Value(file) == digest)
            return;
        if (here >= size)
            (_downloadedSize, here) = (_downloadedSize - here, 0);
        _downloadList.Add(new(path, here));
    }

    private static void Work(CancellationToken stop)
    {
        var files = _downloadList;
        try
        {
            while (!stop.IsCancellationRequested && Interlocked.Increment(ref _index) is var next && next <= files.Count)
                Fetch(files[next - 1], stop);
        }
        catch (Exception failure) when (failure is HttpRequestException or OperationCanceledException or IOException or UnauthorizedAccessException)
        {
            if (!stop.IsCancellationRequested)
                Log.Error($"{_remoteURL}: {failure.Message}");
        }
        // A failed thread leaves its file incomplete, which shows in the file's size. A stopped one belongs to an earlier run.
        if (!stop.IsCancellationRequested && Interlocked.Decrement(ref _running) == 0)
            isDownloadFinish = true;
    }

    private static void Fetch(DownloadInfo info, CancellationToken stop)
    {
        var file = _localPath + info.filePath;
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        using var waiting = CancellationTokenSource.CreateLinkedTokenSource(stop);
        waiting.CancelAfter(TimeOut);
        using var request = new HttpRequestMessage(HttpMethod.Get, _remoteURL + info.filePath);
        request.Headers.Range = new RangeHeaderValue(info.startPos, null);
        using var reply = WebConnection.Client.Send(request, HttpCompletionOption.ResponseHeadersRead, waiting.Token);
        reply.EnsureSuccessStatusCode();
        using var body = reply.Content.ReadAsStream(waiting.Token);
        using var target = new FileStream(file, FileMode.OpenOrCreate, FileAccess.Write);
        // A server that ignores the range sends the whole file.
        var start = reply.StatusCode == System.Net.HttpStatusCode.PartialContent ? info.startPos : 0;
        Interlocked.Add(ref _downloadedSize, start - info.startPos);
        // An older copy may be longer.
        target.SetLength(start);
        target.Position = start;
        var buffer = new byte[BuffSize];
        while (true)
        {
            waiting.CancelAfter(ReadWriteTimeOut);
            var count = body.ReadAsync(buffer, waiting.Token).AsTask().GetAwaiter().GetResult();
            if (count == 0)
                return;
            target.Write(buffer, 0, count);
            Interlocked.Add(ref _downloadedSize, count);
        }
    }
}

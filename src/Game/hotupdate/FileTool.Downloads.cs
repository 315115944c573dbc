using System.Collections;

/// <summary>Downloads that run as routines and report to callbacks.</summary>
public partial class FileTool
{
    /// <summary>Ends running downloads without calling back.</summary>
    public static bool isDownloadAbort;

    /// <summary>The timeout for a server that sends no data, in seconds.</summary>
    internal static float silenceSeconds = 10;

    // Both are far above what the updater's lists need. The player waits for them without a button, and they are kept in memory.
    private const float ListSeconds = 60;
    private const long LongestList = 1 << 24;

    private static readonly Random Rand = new(1);

    /// <summary>Downloads a file into memory; a checksum of 0 accepts everything.</summary>
    public static IEnumerator Download(
        string path, Action<byte[]>? onSuccess, Action? failCallback, uint crc = 0, Action<float>? setProgress = null) =>
        Fetch(path, bytes => crc == 0 || crc == HashTool.CreateTarnCRC(bytes), onSuccess, failCallback, setProgress);

    /// <summary>Downloads a file, bypassing all caches; an empty hash accepts everything.</summary>
    public static IEnumerator Download(
        string path, Action<byte[]>? onSuccess, Action? failCallback, string? md5, Action<float>? setProgress = null) =>
        Fetch(PastCaches(path), bytes => HasDigest(bytes, md5), onSuccess, failCallback, setProgress);

    /// <summary>Downloads the index of versions or another list of the updater, whose time and length are limited; an empty hash accepts everything.</summary>
    internal static IEnumerator DownloadList(string path, Action<byte[]> onSuccess, Action failCallback, string md5 = "") =>
        Fetch(path, bytes => HasDigest(bytes, md5), onSuccess, failCallback, null, ListSeconds, LongestList);

    /// <summary>The address with a random query, so that no cache answers.</summary>
    internal static string PastCaches(string path) => path.Contains('?') ? path : $"{path}?{Rand.Next()}";

    /// <summary>The same; the callbacks also get the path.</summary>
    public IEnumerator PrivateDownload(
        string path, Action<string, byte[]>? onSuccess, Action? failCallback, uint crc = 0, Action<string, float>? setProgress = null) =>
        Download(path, bytes => onSuccess?.Invoke(path, bytes), failCallback, crc, progress => setProgress?.Invoke(path, progress));

    /// <summary>Downloads a file to disk; optionally resumes an earlier attempt.</summary>
    /// <param name="checkValue">A checksum or hash, which isn't compared.</param>
    public static IEnumerator Download(
        string path, string writePath, Action? onSuccess, Action? failCallback, object? checkValue = null, Action<float, ulong>? setProgress = null, bool isContinueDownload = false)
    {
        ulong total = 0;
        var failed = false;
        for (var asking = GetDownloadResourceLengthLeft(path, "", (length, _) => total = length, () => failed = true); asking.MoveNext();)
            yield return asking.Current;
        if (failed)
        {
            failCallback?.Invoke();
            yield break;
        }
        // If the server doesn't tell the length, a partial file can't be told from a complete one.
        var start = isContinueDownload && total > 0 && File.Exists(writePath) ? (ulong)new FileInfo(writePath).Length : 0;
        // A request for what follows the last byte would return the whole file again.
        if (start > 0 && start >= total)
        {
            onSuccess?.Invoke();
            yield break;
        }
        CreateDirectory(Path.GetDirectoryName(writePath)!);
        using var request = Ask(WebRequest.Download(path, writePath, (long)start));
        while (!request.IsDone)
        {
            if (isDownloadAbort)
                yield break;
            var received = start + (ulong)(request.Progress * (total - start));
            setProgress?.Invoke(total == 0 ? 0 : (float)received / total, received);
            yield return null;
        }
        (request.Error is null ? onSuccess : failCallback)?.Invoke();
    }

    /// <summary>Requests the length of a file on the web, and how much of it is still missing here.</summary>
    public static IEnumerator GetDownloadResourceLengthLeft(string path, string writePath, Action<ulong, ulong>? successCallback, Action? failCallback)
    {
        using var request = Ask(WebRequest.Head(path));
        while (!request.IsDone)
            yield return null;
        if (request.Error is not null)
        {
            failCallback?.Invoke();
            yield break;
        }
        var total = (ulong)request.Length;
        var here = writePath != "" && File.Exists(writePath) ? (ulong)new FileInfo(writePath).Length : 0;
        successCallback?.Invoke(total, Math.Max(total, here) - here);
    }

    private static bool HasDigest(byte[] bytes, string? md5) => string.IsNullOrEmpty(md5) || md5 == HashTool.CreateMD5(bytes);

    private static WebRequest Ask(WebRequest request)
    {
        request.SilenceSeconds = silenceSeconds;
        return request.Send();
    }

    private static IEnumerator Fetch(
        string address, Predicate<byte[]> isWhole, Action<byte[]>? success, Action? fail, Action<float>? progress, float seconds = 0, long longest = 0)
    {
        var asking = WebRequest.Get(address);
        asking.TimeoutSeconds = seconds;
        asking.LongestAnswer = longest;
        using var request = Ask(asking);
        while (!request.IsDone)
        {
            if (isDownloadAbort)
                yield break;
            progress?.Invoke(request.Progress);
            yield return null;
        }
        if (request.Error is null && isWhole(request.Bytes))
            success?.Invoke(request.Bytes);
        else
            fail?.Invoke();
    }
}

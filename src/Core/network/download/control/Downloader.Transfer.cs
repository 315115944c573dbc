using System.Net;
using System.Net.Http.Headers;
using Engine;
using QV.Core.Network.Download.Protocol.Control;
using QV.Core.Utils;

namespace QV.Core.Network.Download.Control;

public sealed partial class Downloader
{
    private const string Tag = "WriteToFile";
    private const int PausePollInterval = 500;

    private void WriteToFile(string url, string downloadPath, string savePath)
    {
        try
        {
            var continues = Has(DownloadOptions.Resume) && UtilsIo.GetFileSize(downloadPath) is > 0 and var here && here < TotalSize;
            if (!continues)
                UtilsIo.DeleteFile(downloadPath);
            using (var file = new FileStream(downloadPath, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.ReadWrite))
            {
                DownloadedSize = file.Length;
                if (Uri.TryCreate(url, UriKind.Absolute, out var address) && (address.Scheme == Uri.UriSchemeHttp || address.Scheme == Uri.UriSchemeHttps))
                    Fetch(address, file);
                else
                    DoFailed(DownloadState.NetworkErr, $"HttpWebRequest.Create() Failed!(URL:{url})", Tag);
            }
            if (State != DownloadState.Ok)
                return;
            var faults = FindFaults(url, downloadPath).ToArray();
            if (faults.Length > 0)
                UtilsIo.DeleteFile(downloadPath);
            // The old part may be damaged, so the file is downloaded as a whole.
            if (faults.Length > 0 && continues)
            {
                WriteToFile(url, downloadPath, savePath);
                return;
            }
            // Each fault is reported; the last one decides the state.
            foreach (var (state, text) in faults)
                DoFailed(state, text, Tag);
            if (State == DownloadState.Ok)
                Install(url, downloadPath, savePath);
        }
        catch (Exception) when (Aborted.IsCancellationRequested)
        {
            State = DownloadState.Canceled;
        }
        catch (Exception failure)
        {
            var isWeb = failure is HttpRequestException or OperationCanceledException;
            DoFailed(isWeb ? DownloadState.WebException : DownloadState.Exception, Describe(failure), Tag);
        }
    }

    private string Describe(Exception failure)
    {
        var time = UtilsTime.ConvertToDisplayTime(TimeWatch.ElapsedMilliseconds, false, 2);
        return $"Retry:({RetryCount}/{_maxAttempts}) - {DownloadUrl}({UtilsMath.GetDataDisplaySize(TotalSize, true)} +{time})\n" +
            $" {failure.GetType().Name} - {failure.Message}\n StackTrace:{failure.StackTrace}";
    }

    private void Fetch(Uri address, FileStream file)
    {
        using var request = new HttpRequestMessage(HttpMethod.Get, address);
        request.Headers.Range = new RangeHeaderValue(DownloadedSize, null);
        using var waiting = CancellationTokenSource.CreateLinkedTokenSource(Aborted);
        waiting.CancelAfter(TimeSpan.FromSeconds(2 * TimeOut));
        using var reply = WebConnection.Client.Send(request, HttpCompletionOption.ResponseHeadersRead, waiting.Token);
        if ((int)reply.StatusCode >= 400)
            reply.EnsureSuccessStatusCode();
        if (reply.StatusCode is not (HttpStatusCode.OK or HttpStatusCode.PartialContent))
        {
            DoFailed(DownloadState.NetworkErr, $"HttpWebRequest.GetResponse() Failed!(URL:{address} Code:{(int)reply.StatusCode})", Tag);
            return;
        }
        // A server that ignores the range sends the whole file.
        var from = reply.StatusCode == HttpStatusCode.OK ? 0 : DownloadedSize;
        // Only the file itself may continue or replace a part, not a captive portal's page, whose length is often unknown.
        var headers = reply.Content.Headers;
        var length = from + headers.ContentLength ?? (headers.ContentType?.MediaType == "text/html" ? 0 : TotalSize);
        if (Has(DownloadOptions.Resume) && length != TotalSize)
        {
            DoFailed(DownloadState.FileSizeNotMatch, DescribeLength($"{address}", length), Tag);
            return;
        }
        file.Position = DownloadedSize = from;
        if (State == DownloadState.Ok && DownloadedSize < TotalSize)
            DownloadFileByHttp(reply, file);
    }

    private void DownloadFileByHttp(HttpResponseMessage response, FileStream stream)
    {
        using var body = response.Content.ReadAsStream(Aborted);
        var buffer = new byte[BufferSize];
        for (int count; (count = Read(body, buffer)) > 0;)
        {
            while (Paused && !Canceled)
            {
                Aborted.WaitHandle.WaitOne(PausePollInterval);
                Aborted.ThrowIfCancellationRequested();
            }
            if (Canceled)
            {
                DoFailed(DownloadState.Canceled, $"Idx:{Index} Downloaded had been canceled!", Tag);
                return;
            }
            UtilsIo.WriteToFile(stream, buffer, count, true);
            DownloadedSize += count;
            // However often the line breaks, the file is fetched to its end, unless the attempts bring next to nothing.
            if (Has(DownloadOptions.Resume) && DownloadedSize > _reached + TotalSize / 100)
                (_reached, RetryCount) = (DownloadedSize, _maxAttempts);
            // This is the wrong file, which the size check reports, and it may never end.
            if (SizeCheck && DownloadedSize > TotalSize)
                return;
        }
        // Where the server hasn't announced a length, a broken line looks like the end of the file.
        if (Has(DownloadOptions.Resume) && DownloadedSize < TotalSize)
            throw new HttpRequestException(DescribeLength(DownloadUrl!, DownloadedSize));
    }

    private int Read(Stream body, byte[] buffer)
    {
        using var waiting = CancellationTokenSource.CreateLinkedTokenSource(Aborted);
        waiting.CancelAfter(TimeSpan.FromSeconds(TimeOut));
        try
        {
            return body.ReadAsync(buffer, waiting.Token).AsTask().GetAwaiter().GetResult();
        }
        catch (IOException failure)
        {
            // Otherwise a broken connection would look like a full disk.
            throw new HttpRequestException(failure.Message, failure);
        }
    }

    private IEnumerable<(DownloadState State, string Text)> FindFaults(string url, string file)
    {
        var hasDigest = Md5Check && !string.IsNullOrEmpty(Md5CheckCode);
        var length = UtilsIo.GetFileSize(file);
        var hasWrongLength = SizeCheck && length != TotalSize;
        if (hasDigest && UtilsIo.GenerateMd5OfFile(file, out _) is var digest && digest != Md5CheckCode)
            yield return (DownloadState.CheckCodeNotMatch, $"Idx:{Index} Download file check failed(Md5)!(Downloaded:{digest} CheckCode:{Md5CheckCode} Url:{url})");
        if (hasDigest && hasWrongLength)
            yield return (DownloadState.FileSizeNotMatch, DescribeLength(url, length));
        if (CrcCheck && CrcCheckCode >= 1 && UtilsIo.GenerateCRCByFile(file, out _) is var sum && sum != CrcCheckCode)
            yield return (DownloadState.CheckCodeNotMatch, $"Idx:{Index} Download file check failed(Crc)!(Downloaded:{sum} CheckCode:{CrcCheckCode} Url:{url})");
        if (!hasDigest && hasWrongLength)
            yield return (DownloadState.FileSizeNotMatch, DescribeLength(url, length));
    }

    private string DescribeLength(string url, long length) =>
        $"Idx:{Index} The size of download file is not match!(Url:{url} Size:T-{TotalSize}/L-{length})";

    private void Install(string url, string from, string to)
    {
        if (MoveFile)
        {
            if (!UtilsIo.MoveFile(from, to, true))
                DoFailed(DownloadState.MoveFileFailed, $"Idx:{Index} MoveFile Failed!({from} -> {to})", Tag);
        }
        else if (Decompressed && DoDecompressed is { } unpack)
        {
            if (!unpack(Target))
                DoFailed(DownloadState.DecompressedFailed, $"Idx:{Index} Decompressed Failed!(Url:{url})", Tag);
        }
        else if (Decompressed)
        {
            if (UtilsJab.Decode(from, to, BufferSize))
                UtilsIo.DeleteFile(from);
            else
                DoFailed(DownloadState.DecompressedFailed, $"Idx:{Index} UtilsJab.Decode() Failed!\n  DownloadPath:{from}\n  SavePath:{to}", Tag);
        }
    }
}

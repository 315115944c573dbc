using System.Diagnostics;
using System.Net;
using System.Net.Http.Headers;

namespace Engine;

/// <summary>An HTTP request. It is started with <see cref="Send"/>; routines can wait for it.</summary>
public sealed class WebRequest : Operation, IDisposable
{
    // Far above what a game server sends, patches included, and little enough to keep in memory.
    private const long LongestReply = 1 << 24;

    private readonly HttpRequestMessage _message;
    private readonly CancellationTokenSource _stop = new();
    private readonly string? _file;
    private readonly long _from;
    private long _received;
    private long _expected;
    private long _start;
    private Task? _running;

    private WebRequest(HttpMethod method, string address, string? file = null, long from = 0)
    {
        Address = address;
        _file = file;
        _from = from;
        _message = new(method, Uri.TryCreate(address, UriKind.Absolute, out var uri) ? uri : null);
        if (from > 0)
            _message.Headers.Range = new RangeHeaderValue(from, null);
    }

    public string Address { get; }

    /// <summary>The timeout for the whole response; 0 for none.</summary>
    public float TimeoutSeconds { get; set; }

    /// <summary>The timeout for periods without any data; 0 for none.</summary>
    public float SilenceSeconds { get; set; }

    /// <summary>The maximum size of the response in bytes, beyond which it counts as a network error; 0 for no limit. Only POST requests have one by default.</summary>
    public long LongestAnswer { get; set; }

    /// <summary>The encoded form data of a POST request, or none.</summary>
    public byte[]? FormBytes { get; private init; }

    /// <summary>The HTTP status code, or 0 before the response.</summary>
    public int Status { get; private set; }

    public byte[] Bytes { get; private set; } = [];

    public string Text => System.Text.Encoding.UTF8.GetString(Bytes);

    /// <summary>Whether there was no complete response: no connection, a timeout, or the request was aborted.</summary>
    public bool IsNetworkError { get; private set; }

    /// <summary>Whether the server has responded with a status code of 400 or more.</summary>
    public bool IsHttpError { get; private set; }

    /// <summary>The error message, or none.</summary>
    public string? Error { get; private set; }

    public override float Progress => IsDone ? 1 : _expected > 0 ? Math.Min(1, (float)Interlocked.Read(ref _received) / _expected) : 0;

    /// <summary>The length of the response according to its header; 0 if it wasn't given.</summary>
    public long Length => _expected;

    public static WebRequest Get(string address) => new(HttpMethod.Get, address);

    public static WebRequest Head(string address) => new(HttpMethod.Head, address);

    /// <summary>Downloads the response to a file. With a start position, resumes the download and appends to the file, if the server supports that.</summary>
    public static WebRequest Download(string address, string file, long from = 0) => new(HttpMethod.Get, address, file, from);

    public static WebRequest Post(string address, IEnumerable<KeyValuePair<string, string>> form)
    {
        var fields = form.Select(field => $"{WebUtility.UrlEncode(field.Key)}={WebUtility.UrlEncode(field.Value)}");
        var bytes = System.Text.Encoding.UTF8.GetBytes(string.Join('&', fields));
        var request = new WebRequest(HttpMethod.Post, address) { FormBytes = bytes, LongestAnswer = LongestReply };
        request._message.Content = new ByteArrayContent(bytes);
        request._message.Content.Headers.ContentType = new("application/x-www-form-urlencoded");
        return request;
    }

    /// <summary>Starts the request and returns it; it runs on other threads.</summary>
    public WebRequest Send()
    {
        _start = Stopwatch.GetTimestamp();
        ListenOn();
        _running = Task.Run(RunAsync);
        return this;
    }

    /// <summary>Blocks until the request is over. Only for the end of the program, which no frame follows.</summary>
    public void Await() => _running?.Wait();

    public void Abort()
    {
        if (!IsDone)
            _stop.Cancel();
    }

    public void Dispose()
    {
        Abort();
        _message.Dispose();
    }

    private void ListenOn()
    {
        var left = TimeoutSeconds > 0 ? Math.Max(0, TimeoutSeconds - Stopwatch.GetElapsedTime(_start).TotalSeconds) : double.PositiveInfinity;
        if (SilenceSeconds > 0)
            left = Math.Min(left, SilenceSeconds);
        if (double.IsFinite(left))
            _stop.CancelAfter(TimeSpan.FromSeconds(left));
    }

    private async Task RunAsync()
    {
        string? error = null;
        var isNetworkError = false;
        try
        {
            if (_message.RequestUri is null)
                throw new HttpRequestException($"'{Address}' is no web address.");
            using var answer = await WebConnection.Client.SendAsync(_message, HttpCompletionOption.ResponseHeadersRead, _stop.Token);
            ListenOn();
            Status = (int)answer.StatusCode;
            _expected = answer.Content.Headers.ContentLength ?? 0;
            if (Status >= 400)
                error = $"HTTP {Status} {answer.ReasonPhrase}";
            await ReceiveAsync(answer, toFile: _file is not null && error is null);
        }
        // Whatever fails, the request must end, since routines wait for it.
        catch (Exception failure)
        {
            // Only the innermost exception says why, for example, a certificate was refused.
            error = failure is OperationCanceledException ? "The request was stopped or took too long." : failure.GetBaseException().Message;
            isNetworkError = true;
        }
        // Players are only told that nobody answers. A query may contain secrets.
        if (error is not null)
            Log.Warning($"{Address.Split('?')[0]}: {error}");
        MainThread.Post(() =>
        {
            Error = error;
            IsNetworkError = isNetworkError;
            IsHttpError = error is not null && !isNetworkError;
            Complete();
        });
    }

    private async Task ReceiveAsync(HttpResponseMessage answer, bool toFile)
    {
        await using var source = await answer.Content.ReadAsStreamAsync(_stop.Token);
        // If the server ignores the range and sends everything, the file is overwritten.
        var appends = _from > 0 && answer.StatusCode == HttpStatusCode.PartialContent;
        await using Stream target = toFile ? new FileStream(_file!, appends ? FileMode.Append : FileMode.Create) : new MemoryStream();
        var buffer = new byte[81920];
        for (int count; (count = await source.ReadAsync(buffer, _stop.Token)) > 0;)
        {
            await target.WriteAsync(buffer.AsMemory(0, count), _stop.Token);
            if (Interlocked.Add(ref _received, count) > LongestAnswer && LongestAnswer > 0)
                throw new HttpRequestException($"'{Address}' sends more than {LongestAnswer} bytes.");
            ListenOn();
        }
        if (target is MemoryStream memory)
            Bytes = memory.ToArray();
    }
}

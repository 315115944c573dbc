using System.Net;
using System.Net.Sockets;

namespace Tests;

/// <summary>Serves files from memory, whole or from a byte on, until it is disposed.</summary>
public sealed class WebServer : IDisposable
{
    private readonly HttpListener _listener = new();

    public WebServer()
    {
        using var probe = new TcpListener(IPAddress.Loopback, 0);
        probe.Start();
        Address = $"http://127.0.0.1:{((IPEndPoint)probe.LocalEndpoint).Port}/";
        probe.Stop();
        _listener.Prefixes.Add(Address);
        _listener.Start();
        _ = Task.Run(Serve);
    }

    /// <summary>Ends with "/".</summary>
    public string Address { get; }

    public Dictionary<string, byte[]> Files { get; } = [];

    /// <summary>Files whose transfer is cut off after the first half.</summary>
    public HashSet<string> BreaksOff { get; } = [];

    /// <summary>Files that are always sent whole.</summary>
    public HashSet<string> IgnoresRange { get; } = [];

    /// <summary>Files whose length isn't announced.</summary>
    public HashSet<string> HidesLength { get; } = [];

    /// <summary>The paths that were asked for, with their queries.</summary>
    public List<string> Requests { get; } = [];

    public void Dispose() => _listener.Close();

    private void Serve()
    {
        while (_listener.IsListening)
        {
            try
            {
                Answer(_listener.GetContext());
            }
            // The client has disconnected, or the listener has been closed.
            catch (Exception end) when (end is HttpListenerException or ObjectDisposedException or IOException) { }
        }
    }

    private void Answer(HttpListenerContext context)
    {
        var path = Uri.UnescapeDataString(context.Request.Url!.AbsolutePath[1..]);
        lock (Requests)
            Requests.Add(path + context.Request.Url.Query);
        using var answer = context.Response;
        if (!Files.TryGetValue(path, out var bytes))
        {
            answer.StatusCode = 404;
            return;
        }
        var from = context.Request.Headers["Range"] is { } range && !IgnoresRange.Contains(path) ? int.Parse(range["bytes=".Length..^1]) : 0;
        answer.StatusCode = from > 0 ? 206 : 200;
        if (bytes is [(byte)'<', ..])
            answer.ContentType = "text/html; charset=utf-8";
        if (HidesLength.Contains(path))
            answer.SendChunked = true;
        else
            answer.ContentLength64 = bytes.Length - from;
        if (BreaksOff.Contains(path))
        {
            answer.OutputStream.Write(bytes, from, (bytes.Length - from) / 2);
            answer.Abort();
        }
        else if (context.Request.HttpMethod != "HEAD")
            answer.OutputStream.Write(bytes, from, bytes.Length - from);
    }
}

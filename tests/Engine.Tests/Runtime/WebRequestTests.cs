using System.Net;
using System.Net.Security;
using System.Net.Sockets;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;

namespace Engine.Tests.Runtime;

public sealed class WebRequestTests : EngineTest
{
    private readonly HttpListener _server = new();
    private readonly string _address;

    public WebRequestTests()
    {
        using var probe = new TcpListener(IPAddress.Loopback, 0);
        probe.Start();
        _address = $"http://127.0.0.1:{((IPEndPoint)probe.LocalEndpoint).Port}/";
        probe.Stop();
        _server.Prefixes.Add(_address);
        _server.Start();
        _ = Task.Run(Serve);
    }

    public override void Dispose()
    {
        _server.Close();
        base.Dispose();
    }

    [Fact]
    public void A_form_arrives_as_it_was_written()
    {
        using var request = Finish(WebRequest.Post(_address + "echo", new Dictionary<string, string> { ["name"] = "Wren & 灯", ["n"] = "1" }));
        Assert.Equal((200, "name=Wren+%26+%E7%81%AF&n=1"), (request.Status, request.Text));
        Assert.Null(request.Error);
    }

    [Fact]
    public void Network_and_http_errors_are_told_apart()
    {
        using var missing = Finish(WebRequest.Get(_address + "missing"));
        Assert.Equal((true, false, 404), (missing.IsHttpError, missing.IsNetworkError, missing.Status));
        using var slow = WebRequest.Get(_address + "slow");
        slow.TimeoutSeconds = 0.1f;
        Finish(slow);
        Assert.Equal((false, true), (slow.IsHttpError, slow.IsNetworkError));
        using var dripping = WebRequest.Get(_address + "dripping");
        (dripping.TimeoutSeconds, dripping.SilenceSeconds) = (0.3f, 5);
        Finish(dripping);
        Assert.True(dripping.IsNetworkError);
        foreach (var address in new[] { "no address", "localhost:8157/api/" })
        {
            using var wrong = Finish(WebRequest.Get(address));
            Assert.True(wrong.IsNetworkError);
        }
    }

    [Fact]
    public void The_log_says_why_a_server_cant_be_reached()
    {
        var logged = new List<string>();
        Log.Written += (text, _, _) => logged.Add(text);
        using var key = ECDsa.Create();
        using var made = new CertificateRequest("CN=localhost", key, HashAlgorithmName.SHA256).CreateSelfSigned(DateTimeOffset.Now.AddDays(-2), DateTimeOffset.Now.AddDays(-1));
        // Windows can't use a key that was never stored.
        using var certificate = X509CertificateLoader.LoadPkcs12(made.Export(X509ContentType.Pfx), null);
        using var server = new TcpListener(IPAddress.Loopback, 0);
        server.Start();
        _ = Task.Run(async () =>
        {
            using var caller = await server.AcceptTcpClientAsync();
            using var secured = new SslStream(caller.GetStream());
            await secured.AuthenticateAsServerAsync(certificate);
        });
        var address = $"https://{server.LocalEndpoint}/";
        Finish(WebRequest.Get(address + "?pass=secret")).Dispose();
        Assert.StartsWith($"{address}: The remote certificate is invalid", Assert.Single(logged));
    }

    /// <summary>Such as an IPv6 address without a route to it.</summary>
    [Fact]
    public async Task An_address_that_never_answers_delays_no_request()
    {
        using var silent = new Socket(SocketType.Stream, ProtocolType.Tcp);
        silent.Bind(new IPEndPoint(IPAddress.Loopback, 0));
        silent.Listen(0);
        var port = ((IPEndPoint)silent.LocalEndPoint!).Port;
        // Once its queue is full, it no longer answers.
        for (var caller = 0; caller < 4; caller++)
            _ = new TcpClient().ConnectAsync(IPAddress.Loopback, port);
        var other = IPAddress.Parse("127.0.0.2");
        using var server = new TcpListener(other, port);
        server.Start();
        using var stop = new CancellationTokenSource(TimeSpan.FromSeconds(3));
        using var socket = await WebConnection.ConnectAsync([IPAddress.Loopback, other], port, stop.Token);
        Assert.Equal(other, ((IPEndPoint)socket.RemoteEndPoint!).Address);
    }

    [Fact]
    public void A_reply_without_end_is_an_error()
    {
        using var patch = Finish(WebRequest.Post(_address + "patch", []));
        using var endless = Finish(WebRequest.Post(_address + "endless", []));
        Assert.Equal((10_000_000, false, true), (patch.Bytes.Length, patch.IsNetworkError, endless.IsNetworkError));
    }

    [Fact]
    public void A_download_goes_on_where_it_stopped()
    {
        var file = Path.GetTempFileName();
        File.WriteAllText(file, "0123");
        using var request = Finish(WebRequest.Download(_address + "digits", file, from: 4));
        Assert.Equal("0123456789", File.ReadAllText(file));
        File.Delete(file);
    }

    private static WebRequest Finish(WebRequest request)
    {
        request.Send();
        for (var waited = 0; !request.IsDone && waited < 1000; waited++)
        {
            Thread.Sleep(5);
            GameLoop.Frame(0);
        }
        Assert.True(request.IsDone);
        return request;
    }

    private async Task Serve()
    {
        while (_server.IsListening)
        {
            var context = await _server.GetContextAsync();
            var answer = context.Response;
            switch (context.Request.Url!.AbsolutePath)
            {
                case "/echo":
                    await context.Request.InputStream.CopyToAsync(answer.OutputStream);
                    break;
                case "/digits":
                    answer.StatusCode = 206;
                    answer.OutputStream.Write("456789"u8);
                    break;
                case "/patch":
                    answer.OutputStream.Write(new byte[10_000_000]);
                    break;
                case "/endless":
                    await SendEndlesslyAsync(answer.OutputStream, 1_000_000);
                    break;
                case "/dripping":
                    await SendEndlesslyAsync(answer.OutputStream, 1, pause: 20);
                    break;
                case "/slow":
                    await Task.Delay(500);
                    break;
                default:
                    answer.StatusCode = 404;
                    break;
            }
            answer.Close();
        }
    }

    private static async Task SendEndlesslyAsync(Stream answer, int bytes, int pause = 0)
    {
        try
        {
            while (true)
            {
                await answer.WriteAsync(new byte[bytes]);
                await Task.Delay(pause);
            }
        }
        catch (Exception end) when (end is HttpListenerException or IOException or ObjectDisposedException)
        {
            // The client has hung up.
        }
    }
}

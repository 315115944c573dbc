using System.Net;
using System.Net.Sockets;

namespace Engine;

/// <summary>Connects to web servers.</summary>
public static class WebConnection
{
    private static readonly TimeSpan HeadStart = TimeSpan.FromMilliseconds(250);

    /// <summary>The client for all web requests. It has no timeout of its own.</summary>
    public static HttpClient Client { get; } = new(new SocketsHttpHandler
    {
        PooledConnectionLifetime = TimeSpan.FromMinutes(5),
        ConnectCallback = static async (context, stop) =>
            new NetworkStream(await ConnectAsync(await Dns.GetHostAddressesAsync(context.DnsEndPoint.Host, stop), context.DnsEndPoint.Port, stop), ownsSocket: true),
    })
    {
        Timeout = Timeout.InfiniteTimeSpan,
    };

    /// <summary>
    /// Connects to the server's address that answers first. Some networks have IPv6 addresses but no route to them, and a request would
    /// time out before the next address is tried.
    /// </summary>
    internal static async Task<Socket> ConnectAsync(IPAddress[] addresses, int port, CancellationToken stop)
    {
        using var others = CancellationTokenSource.CreateLinkedTokenSource(stop);
        var tries = addresses.Select((address, place) => TryAsync(new(address, port), place * HeadStart, others.Token)).ToArray();
        Socket? first = null;
        await foreach (var ended in Task.WhenEach(tries))
            if (ended.IsCompletedSuccessfully)
            {
                // Two may connect before one of them is cancelled.
                first?.Dispose();
                first = ended.Result;
                others.Cancel();
            }
        // Without any connection, this throws the failure of the first address.
        return first ?? await tries[0];
    }

    private static async Task<Socket> TryAsync(IPEndPoint server, TimeSpan delay, CancellationToken stop)
    {
        await Task.Delay(delay, stop);
        var socket = new Socket(server.AddressFamily, SocketType.Stream, ProtocolType.Tcp) { NoDelay = true };
        try
        {
            await socket.ConnectAsync(server, stop);
            return socket;
        }
        catch
        {
            socket.Dispose();
            throw;
        }
    }
}

namespace Bench;

/// <summary>The game server with many accounts, after many saves, and killed while players send requests.</summary>
public sealed class ServerArea : Area
{
    private const int Kills = 50;

    protected override void Measure()
    {
        AtMost("server.sign_in_with_100000_accounts_to_100", With(100_000, SignIn) / With(100, SignIn), "times", 1.5);
        AtMost("server.growth_by_10000_saves_of_1_MB", With(100, Save), "MB", 100);
        AtMost($"server.lost_or_done_twice_in_{Kills}_kills", With(8, Kill), "requests", 0);
    }

    private static double With(int accounts, Func<string, int, double> measure)
    {
        var folder = ServerRun.FolderWith(accounts);
        try
        {
            return measure(folder, accounts);
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    private static double SignIn(string folder, int accounts)
    {
        using var server = new ServerRun(folder);
        return Nanoseconds(1, _ => server.SignIn(accounts / 2), runs: 20);
    }

    private static double Save(string folder, int players)
    {
        using var server = new ServerRun(folder);
        var data = $$"""{"letters":"{{new string('x', 1 << 20)}}"}""";
        void Send(int saves, int among) =>
            Parallel.For(0, saves, new() { MaxDegreeOfParallelism = 8 }, save => server.Ask(save % among, "main.save", save, data));
        // One player's saves already need compiled code and buffers.
        Send(100, among: 1);
        var before = server.Megabytes;
        Send(10_000, players);
        return server.Megabytes - before;
    }

    // Each player's list of gifts must be as long as the number of his requests, though each kill makes him repeat the last one.
    private static double Kill(string folder, int players)
    {
        var asked = new int[players];
        using (var server = new ServerRun(folder))
            for (var player = 0; player < players; player++)
                server.Ask(player, "main.save", 0, "{}");
        for (var kill = 0; kill < Kills; kill++)
        {
            Task[] playing;
            using (var server = new ServerRun(folder))
            {
                playing = [.. Enumerable.Range(0, players).Select(player => Task.Run(() => AskUntilKilled(server, player, ref asked[player])))];
                Thread.Sleep(Random.Shared.Next(200));
            }
            Task.WaitAll(playing);
        }
        using var last = new ServerRun(folder);
        return Enumerable.Range(0, players).Sum(player =>
        {
            last.Ask(player, "main.set_property", asked[player]);
            return Math.Abs(last.Ask(player, "main.index", 0)["data"]!["granted"]!.AsArray().Count - asked[player] - 1);
        });
    }

    private static void AskUntilKilled(ServerRun server, int player, ref int asked)
    {
        try
        {
            for (; ; asked++)
                server.Ask(player, "main.set_property", asked);
        }
        catch (HttpRequestException)
        {
            // The server was killed. This request is repeated when it is back.
        }
    }
}

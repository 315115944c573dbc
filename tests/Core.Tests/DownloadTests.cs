using System.Net;
using System.Net.Sockets;
using System.Text;
using Authoring.Publish;
using Engine;
using QV.Core.Network.Download.Control;
using QV.Core.Network.Download.Data;
using QV.Core.Network.Download.Protocol.Control;
using QV.Core.Network.Download.Protocol.Data;
using QV.Core.Utils;
using Tests;

namespace QV.Core.Tests;

public sealed class DownloadTests : CoreTest
{
    private readonly WebServer _server = new();

    public override void Dispose()
    {
        _server.Dispose();
        base.Dispose();
    }

    [Fact]
    public void Packs_are_downloaded_and_unpacked_in_order_of_version()
    {
        var progress = new List<(int Count, long Size)>();
        var manager = Run([Serve("1.0.2", "ui/main", "old"), Serve("1.0.10", "ui/main", "new"), Serve("1.0.10", "map", "hills")],
            (count, _, size, _, _, _) => progress.Add((count, size)));
        Assert.Equal((DownloadState.Ok, 3, manager.TotalSize), (manager.State, manager.DownloadedCount, manager.DownloadedSize));
        Assert.Equal((3, manager.TotalSize), progress[^1]);
        // The versions of a file are downloaded in order.
        Assert.Equal(("new", "hills"), (File.ReadAllText(Place("save/ui/main.txt")), File.ReadAllText(Place("save/map.txt"))));
        Assert.True(_server.Requests.IndexOf("1.0.2/ui/main") < _server.Requests.IndexOf("1.0.10/ui/main"));
        Assert.Empty(Directory.GetFiles(Place("temp"), "*", SearchOption.AllDirectories));
    }

    [Theory]
    [InlineData("gone", DownloadState.WebException)]
    [InlineData("changed", DownloadState.CheckCodeNotMatch)]
    [InlineData("no pack", DownloadState.DecompressedFailed)]
    public void A_file_that_fails_ends_the_download_with_the_reason(string trouble, DownloadState expected)
    {
        var good = Serve("1.0.1", "good", "text");
        var bad = Serve("1.0.1", "bad", "text");
        if (trouble == "gone")
            _server.Files.Remove("1.0.1/bad");
        else if (trouble == "changed")
            _server.Files["1.0.1/bad"][^1]++;
        else
            bad = Target("1.0.1", "bad", "not a pack at all"u8.ToArray());
        var manager = Run([good, bad], null);
        Assert.Equal(expected, manager.State);
        Assert.Contains("Index:", manager.StateDes);
        Assert.Equal(trouble != "changed", File.Exists(Place("temp/1.0.1/bad")));
    }

    [Fact]
    public void After_a_file_that_fails_the_next_has_all_attempts()
    {
        var loader = Downloader.Create(0, null, (int)DownloadOptions.ResFullDownload & ~(int)DownloadOptions.UseThread, null, 1, false, 2048, 30, ThreadPriority.Normal);
        var (gone, good) = (Serve("1.0.1", "gone", "text"), Serve("1.0.1", "good", "text"));
        _server.Files.Remove("1.0.1/gone");
        loader.Start(gone);
        loader.Start(good);
        Assert.Equal("text", File.ReadAllText(Place("save/good.txt")));
    }

    [Theory]
    [InlineData("rest", DownloadState.Ok)]
    [InlineData("damaged part", DownloadState.Ok)]
    [InlineData("whole file", DownloadState.Ok)]
    [InlineData("whole file of unknown length", DownloadState.Ok)]
    [InlineData("piece of unknown length", DownloadState.WebException)]
    [InlineData("page", DownloadState.FileSizeNotMatch)]
    [InlineData("page of unknown length", DownloadState.FileSizeNotMatch)]
    public void A_partial_file_is_continued_unless_it_is_damaged(string found, DownloadState expected)
    {
        var target = Serve("1.0.1", "file", "text");
        var file = _server.Files["1.0.1/file"];
        var part = found == "damaged part" ? new byte[9] : file[..9];
        File.WriteAllBytes(target.DownloadPath!, part);
        if (found == "rest")
            _server.Files["1.0.1/file"] = [.. new byte[9], .. file[9..]];
        else if (found.StartsWith("piece"))
            _server.Files["1.0.1/file"] = file[..12];
        else if (found.StartsWith("page"))
            _server.Files["1.0.1/file"] = "<html>Do you accept our terms?</html>"u8.ToArray();
        if (found.StartsWith("whole") || found.StartsWith("page"))
            _server.IgnoresRange.Add("1.0.1/file");
        if (found.EndsWith("unknown length"))
            _server.HidesLength.Add("1.0.1/file");
        var manager = DownloadManager.Create(1, 1, false, (int)(DownloadOptions.ResFullDownload | DownloadOptions.Resume), null);
        manager.StartDownload([target], null, null);
        Wait(manager);
        Assert.Equal(expected, manager.State);
        if (expected == DownloadState.Ok)
            Assert.Equal("text", File.ReadAllText(Place("save/file.txt")));
        else
            Assert.Equal(found.StartsWith("piece") ? file[..12] : part, File.ReadAllBytes(target.DownloadPath!));
    }

    [Fact]
    public void A_break_that_brings_the_file_nearer_costs_no_attempt()
    {
        var target = Serve("1.0.1", "file", "text");
        _server.BreaksOff.Add("1.0.1/file");
        var left = new List<int>();
        var loader = Downloader.Create(0, (_, loader, _) =>
        {
            left.Add(loader!.RetryCount);
            if (left.Count == 2)
                loader.Abort();
            return null;
        }, (int)(DownloadOptions.ResFullDownload | DownloadOptions.Resume), null, 2, false, 2048, 30, ThreadPriority.Normal);
        loader.Start(target);
        Assert.True(SpinWait.SpinUntil(() => !loader.Executing, 30000));
        Assert.Equal([2, 2], left);
    }

    /// <summary>Reports of another downloader stand for small files that break as well.</summary>
    [Fact]
    public void Breaks_end_the_download_unless_a_tenth_of_it_arrives_meanwhile()
    {
        var target = Serve("1.0.1", "file", "text");
        _server.BreaksOff.Add("1.0.1/file");
        var manager = DownloadManager.Create(3, 1, false, (int)(DownloadOptions.ResFullDownload | DownloadOptions.Resume), null);
        var other = Downloader.Create(1, null, (int)DownloadOptions.Retry, null, 3, false, 2048, 30, ThreadPriority.Normal);
        void Break(int times)
        {
            for (; times > 0; times--)
                manager.Downloaders![0].Completed!(DownloadState.WebException, other, "");
        }
        manager.Pause();
        manager.StartDownload([target], null, null);
        Break(3);
        manager.Resume();
        // The first half has arrived.
        Assert.True(SpinWait.SpinUntil(() => manager.Downloaders![0].State == DownloadState.WebException, 5000));
        Break(2);
        Assert.False(SpinWait.SpinUntil(() => !manager.Executing, 1500));
        Break(1);
        Assert.True(SpinWait.SpinUntil(() => !manager.Executing, 5000));
        Assert.Equal(DownloadState.WebException, manager.State);
        manager.Abort();
    }

    [Fact]
    public void A_file_longer_than_announced_is_cut_off_and_rejected()
    {
        using var endless = new TcpListener(IPAddress.Loopback, 0);
        endless.Start();
        _ = Task.Run(() => Drip(endless));
        Directory.CreateDirectory(Place("temp"));
        var manager = Run([DownloadInfo.Create($"http://127.0.0.1:{((IPEndPoint)endless.LocalEndpoint).Port}/1.0.1/file", "1.0.1", Place("temp/file"), Place("save"), 10000, 1)!], null);
        Assert.Equal(DownloadState.FileSizeNotMatch, manager.State);
        Assert.False(File.Exists(Place("temp/file")));
    }

    [Fact]
    public void Versions_count_as_downloaded_only_in_order()
    {
        var chain = new[] { 10, 20, 30 }.Select(size => DownloadInfo.Create("http://a/1.0.0/f", "1.0.0", "t", "s", size, 1)!).ToArray();
        chain[0].SetPatch(chain[1]);
        chain[1].SetPatch(chain[2]);
        chain[0].Downloaded = chain[2].Downloaded = true;
        Assert.Equal((3, 60L, 1, 10L, false), (chain[0].TotalCount, chain[0].TotalSize, chain[0].DownloadedCount, chain[0].DownloadedSize, chain[0].AllDownloaded));
        chain[1].Downloaded = true;
        Assert.True(chain[0].AllDownloaded);
        Assert.False(chain[0].Take());
        Assert.Null(DownloadInfo.Create("http://a/f", "1", "t", "s", 5, 0));
    }

    [Theory]
    [InlineData("http://a/1.0.3/ui/main.ab", "1.0.3", "ui/main.ab")]
    [InlineData("http://a/b/main.ab", "1.0.3", "main.ab")]
    [InlineData("http://a/b/main.ab", "", "main.ab")]
    public void Versions_of_a_file_share_its_name(string address, string version, string expected) =>
        Assert.Equal(expected, DownloadInfo.Create(address, version, "t", "s", 5, 1)!.FileName);

    [Fact]
    public void A_late_success_doesnt_change_the_result()
    {
        _server.Files["1.0.1/bad"] = [];
        var manager = Run([Target("1.0.1", "bad", "not a pack"u8.ToArray())], null);
        Assert.Equal(DownloadState.DecompressedFailed, manager.State);
        var late = Downloader.Create(0, null, (int)DownloadOptions.ResFullDownload, null, 1, false, 2048, 30, ThreadPriority.Normal);
        manager.Downloaders![0].Completed!(DownloadState.Ok, late, "");
        Assert.Equal(DownloadState.DecompressedFailed, manager.State);
    }

    [Fact]
    public void A_cancelled_download_ends_and_stays_incomplete()
    {
        var manager = DownloadManager.Create(3, 2, false, (int)DownloadOptions.ResFullDownload, null);
        manager.Pause();
        manager.StartDownload([Serve("1.0.1", "file", "text")], null, null);
        manager.Cancel();
        Wait(manager);
        Assert.Equal((true, 0L), (manager.Stopped, manager.DownloadedSize));
    }

    [Fact]
    public void A_stopped_view_writes_nothing_more()
    {
        using var slow = new TcpListener(IPAddress.Loopback, 0);
        slow.Start();
        _ = Task.Run(() => Drip(slow));
        Directory.CreateDirectory(Place("temp"));
        var view = new SceneObject("View").Add<View>();
        view.Target = DownloadInfo.Create($"http://127.0.0.1:{((IPEndPoint)slow.LocalEndpoint).Port}/1.0.1/file", "1.0.1", Place("temp/file"), Place("save"), 1 << 24, 1)!;
        view.StartDownload();
        long Written() => File.Exists(Place("temp/file")) ? new FileInfo(Place("temp/file")).Length : 0;
        Assert.True(SpinWait.SpinUntil(() => Written() > 0, 5000));
        view.StopDownload();
        Thread.Sleep(200);
        var written = Written();
        Thread.Sleep(300);
        Assert.Equal(written, Written());
    }

    [Fact]
    public void An_abort_ends_a_paused_download()
    {
        using var slow = new TcpListener(IPAddress.Loopback, 0);
        slow.Start();
        _ = Task.Run(() => Drip(slow));
        Directory.CreateDirectory(Place("temp"));
        var manager = DownloadManager.Create(1, 1, false, (int)DownloadOptions.ResFullDownload, null);
        manager.StartDownload([DownloadInfo.Create($"http://127.0.0.1:{((IPEndPoint)slow.LocalEndpoint).Port}/1.0.1/file", "1.0.1", Place("temp/file"), Place("save"), 1 << 24, 1)!], null, null);
        var loader = manager.Downloaders![0];
        Assert.True(SpinWait.SpinUntil(() => loader.DownloadedSize > 0, 5000));
        var thread = loader.Executor!;
        manager.Pause();
        Thread.Sleep(100);
        manager.Abort();
        Assert.True(thread.Join(5000));
    }

    [Fact]
    public void A_file_that_another_program_holds_ends_the_download()
    {
        var manager = DownloadManager.Create(1, 1, false, (int)DownloadOptions.ResFullDownload, _ => throw new IOException());
        manager.StartDownload([Serve("1.0.1", "file", "text")], null, null);
        Wait(manager);
        Assert.Equal(DownloadState.Exception, manager.State);
    }

    [Fact]
    public void A_run_that_ends_early_has_failed()
    {
        var manager = DownloadManager.Create(1, 1, false, (int)DownloadOptions.ResFullDownload, null);
        manager.StartDownload([Serve("1.0.1", "file", "text")], (_, _, _, _, _, _) => throw new InvalidOperationException(), null);
        Assert.True(SpinWait.SpinUntil(() => manager.State == DownloadState.Failed, 5000));
    }

    [Fact]
    public void A_pause_between_two_files_holds()
    {
        var (first, next) = (Serve("1.0.1", "first", "text"), Serve("1.0.1", "next", "text"));
        var loader = Downloader.Create(0, (_, loader, _) =>
        {
            loader.Pause();
            return loader.Target == first ? next : null;
        }, (int)DownloadOptions.ResFullDownload, null, 1, false, 2048, 30, ThreadPriority.Normal);
        loader.Start(first);
        Assert.True(SpinWait.SpinUntil(() => loader.Sleeping && loader.Target == next, 5000));
        loader.Resume();
        Assert.True(SpinWait.SpinUntil(() => File.Exists(Place("save/next.txt")), 5000));
    }

    [Fact]
    public void A_view_may_try_again_after_a_failure()
    {
        var view = new SceneObject("View").Add<View>();
        view.Retry = 1;
        view.StopDownload();
        view.Target = Target("1.0.1", "bad", "not a pack"u8.ToArray());
        view.StartDownload();
        Assert.True(SpinWait.SpinUntil(() => AllLines.Contains("OnDownloaderCompleted():Failed!"), 5000));
        view.Target = Serve("1.0.1", "good", "text");
        // The first run may take a moment to end.
        Assert.True(SpinWait.SpinUntil(() =>
        {
            view.StartDownload();
            return SpinWait.SpinUntil(() => File.Exists(Place("save/good.txt")), 1000);
        }, 10000));
    }

    [Fact]
    public void A_view_shows_each_download_from_its_beginning()
    {
        var view = new SceneObject("View").Add<View>();
        view.ProgressStatus = new SceneObject("Text").Add<Label>();
        foreach (var file in new[] { "first", "second" })
        {
            view.Target = Serve("1.0.1", file, "text");
            view.StartDownload();
            Assert.Equal("", view.ProgressStatus.Text);
            Assert.True(SpinWait.SpinUntil(() =>
            {
                GameLoop.RunFor(0.02);
                return !view.NeedRefresh;
            }, 5000));
        }
    }

    [Fact]
    public void A_worker_that_aborts_itself_takes_no_further_step()
    {
        Thread? thread = null;
        var worker = new DownloadManager();
        worker.Init(() =>
        {
            worker.Abort();
            thread = Thread.CurrentThread;
            return true;
        }, () => false, _ => true);
        worker.Execute();
        Assert.True(SpinWait.SpinUntil(() => thread?.Join(1000) == true, 3000));
    }

    private sealed class View : QV.Core.Network.Download.UI.UIDownload
    {
        public IDownloadInfo? Target { get; set; }

        protected override List<IDownloadInfo> GenerateDownloadTargets() => [Target!];
    }

    /// <summary>Sends an endless file in small chunks until the client disconnects.</summary>
    private static void Drip(TcpListener server)
    {
        try
        {
            using var client = server.AcceptTcpClient();
            using var line = client.GetStream();
            line.ReadExactly(new byte[16]);
            line.Write(Encoding.ASCII.GetBytes($"HTTP/1.1 200 OK\r\nContent-Length: {long.MaxValue}\r\n\r\n"));
            for (var piece = new byte[8192]; ; Thread.Sleep(5))
                line.Write(piece);
        }
        catch (Exception end) when (end is IOException or SocketException) { }
    }

    private static void Wait(DownloadManager manager)
    {
        for (var waited = 0; manager.Executing && waited < 2000; waited++)
            Thread.Sleep(5);
        Assert.False(manager.Executing);
    }

    private static DownloadManager Run(List<IDownloadInfo> targets, DownloadProgress? progress)
    {
        var manager = DownloadManager.Create(1, 3, false, (int)DownloadOptions.ResFullDownload, null);
        manager.StartDownload(targets, progress, null);
        Wait(manager);
        return manager;
    }

    /// <summary>Puts a pack with one text on the server.</summary>
    private IDownloadInfo Serve(string version, string name, string text)
    {
        var folder = Place($"in/{version}/{name}");
        Directory.CreateDirectory(Path.GetDirectoryName($"{folder}/{name}")!);
        File.WriteAllText($"{folder}/{name}.txt", text);
        PackWriter.Write(folder, [$"{name}.txt"], Place("pack"));
        return Target(version, name, File.ReadAllBytes(Place("pack")));
    }

    private IDownloadInfo Target(string version, string name, byte[] bytes)
    {
        _server.Files[$"{version}/{name}"] = bytes;
        Directory.CreateDirectory(Path.GetDirectoryName(Place($"temp/{version}/{name}"))!);
        return DownloadInfo.Create($"{_server.Address}{version}/{name}", version, Place($"temp/{version}/{name}"), Place("save"), bytes.Length, UtilsIo.GenerateCRC(bytes))!;
    }
}

using System.Net;
using System.Net.Sockets;
using System.Security.Cryptography;
using System.Text;
using Authoring.Publish;
using Plume;

namespace Game.Tests.hotupdate;

/// <summary>The way from an older version to the servers' newest one.</summary>
public sealed class UpdateTests : GameTest
{
    private const string Anywhere = "http://anywhere/";
    private const string ChangedBundle = "Asset/goods.asset";
    private const string DroppedBundle = "Asset/ladle.asset";
    private const string HeldBundle = "Asset/coach.asset";

    private static readonly string Newest = Platform.Version + ".1";
    private static readonly string Patch = Platform.Version + ".2";
    private static readonly string Folder = $"Dev/Android/{Newest}/";

    private static readonly Lazy<(string Key, string Signer, Dictionary<string, byte[]> Files)> Update = new(Publish);

    private readonly WebServer _server = new();

    public override void Dispose()
    {
        _server.Dispose();
        base.Dispose();
    }

    /// <summary>The next version: one bundle has changed, one is no longer needed, and there is news.</summary>
    private static (string, string, Dictionary<string, byte[]>) Publish()
    {
        var folder = Directory.CreateTempSubdirectory("lanternline").FullName;
        var (content, target) = (Path.Combine(folder, "content"), Path.Combine(folder, "server"));
        new ContentInstall(Folders.Installed, content, Path.Combine(folder, "none")).Run();
        File.WriteAllText(Path.Combine(content, "Config/News.txt"), "The lighthouse is lit.");
        File.AppendAllText(Path.Combine(content, ChangedBundle), "and one more crate");
        File.Delete(Path.Combine(content, DroppedBundle));
        using var key = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        var signer = key.ExportPkcs8PrivateKeyPem();
        new Publication(Newest, Anywhere, Key: signer).Write(content, target);
        var files = Directory.GetFiles(target, "*", SearchOption.AllDirectories).ToDictionary(file => Path.GetRelativePath(target, file).Replace('\\', '/'), File.ReadAllBytes);
        Directory.Delete(folder, recursive: true);
        return (Convert.ToBase64String(key.ExportSubjectPublicKeyInfo()), signer, files);
    }

    private void Serve()
    {
        foreach (var (path, bytes) in Update.Value.Files)
            _server.Files[path] = bytes;
        // As a publisher does who changes the index by hand.
        var (index, key) = (Path.Combine(Home, "index"), Path.Combine(Home, "key"));
        File.WriteAllText(index, Encoding.UTF8.GetString(_server.Files["index_Dev.txt"]).Replace(Anywhere, _server.Address));
        File.WriteAllText(key, Update.Value.Signer);
        Assert.Equal(0, PublishCommands.SignIndex([index, "--key", key]));
        _server.Files["index_Dev.txt"] = File.ReadAllBytes(index);
    }

    [Fact]
    public void An_index_without_its_publishers_signature_counts_as_no_answer()
    {
        Serve();
        var index = Encoding.UTF8.GetString(_server.Files["index_Dev.txt"]);
        // A game server of somebody else's, and no signature at all.
        foreach (var forged in new[] { index.Replace(",,", ",http://127.0.0.1:1,"), index[..index.IndexOf("// signed")], index + "*,*,*,*,9.0.0,9.0.0,a:1,b,c\n" })
        {
            _server.Files["index_Dev.txt"] = Encoding.UTF8.GetBytes(forged);
            Start(Update.Value.Key);
            Answer("The signal box", "Btn_Cancel");
            Wait(IsOnTitle);
            Assert.False(GameSetting.Instance.hasServer);
            Restart();
        }
    }

    /// <summary>That server has the player's accounts, and without it he would begin an empty game.</summary>
    [Fact]
    public void The_last_good_index_names_the_game_server()
    {
        string Index(string version, string port) =>
            PublisherSignature.Sign($"*,*,*,*,{version},{version},{(port == "" ? "" : "http://127.0.0.1:" + port)},{_server.Address},{_server.Address}\n", Update.Value.Signer);
        const string Silence = "The signal box";
        foreach (var (index, question, port) in new[]
        {
            // Older than the program of a new player, who needs a server all the same.
            (Index("0.0.1", "80"), "", "80"),
            (Index(Platform.Version, "81"), "", "81"),
            ("<html>", Silence, "81"),
            (Index(Platform.Version, "82").Replace(":82", ":83"), Silence, "81"),
            // Signed, but older than what is installed.
            (Index("0.0.1", "84"), "", "81"),
            (Index(Platform.Version, "85"), "", "85"),
            (PublisherSignature.Sign("*,Other,*,*,9,9,http://127.0.0.1:86,a,b\n", Update.Value.Signer), "Something on the platform", "85"),
            (PublisherSignature.Sign("// no versions yet\n", Update.Value.Signer), Silence, "85"),
            // No step expects such a version.
            (Index("0.4.x", "86"), "Something on the platform", "85"),
            (Index(Platform.Version, ""), "", ""),
            ("<html>", Silence, ""),
        })
        {
            _server.Files["index_Dev.txt"] = Encoding.UTF8.GetBytes(index);
            Start(Update.Value.Key);
            if (question != "")
                Answer(question, question == Silence ? "Btn_Cancel" : "Btn_Confirm_Only");
            Wait(IsOnTitle);
            Assert.Equal(port, GameSetting.Instance.hasServer ? GameSetting.Instance.serverPort : "");
            Restart();
        }
    }

    [Theory]
    [InlineData("VERSION/rest.jab", false)]
    [InlineData("Unpacked/Config/News.txt", false)]
    [InlineData("Unpacked/Config/News.txt", true)]
    public void An_update_without_room_leaves_the_player_the_game_unless_a_server_may_need_it(string unwritable, bool hasServer)
    {
        Serve();
        Start(Update.Value.Key);
        Answer("There is", null);
        HotfixController.Instance!.hotfixThread.Retry = 1;
        GameSetting.Instance.hasServer = hasServer;
        Obstruct(unwritable);
        Answer("There is", "Btn_Confirm_Only");
        Answer("The luggage won", "Btn_Cancel");
        if (hasServer)
            Assert.True(GameLoop.IsQuitting);
        else
            Wait(IsOnTitle);
    }

    [Theory]
    [InlineData("VERSION/rest.jab")]
    [InlineData("Unpacked/Config/News.txt")]
    public void After_making_room_the_player_can_try_again_at_once(string unwritable)
    {
        Serve();
        Start(Update.Value.Key);
        Answer("There is", null);
        HotfixController.Instance!.hotfixThread.Retry = 1;
        var obstacle = Obstruct(unwritable);
        Answer("There is", "Btn_Confirm_Only");
        Answer("The luggage won", null);
        Directory.Delete(obstacle);
        Answer("The luggage won", "Btn_Confirm");
        if (unwritable.EndsWith(".jab"))
            Answer("There is", "Btn_Confirm_Only");
        Wait(IsOnTitle);
        Assert.Equal(Newest, GameSetting.Instance.version);
        // The other pack may have been under way when this one failed.
        Assert.Single(_server.Requests, path => path.EndsWith("/rest.jab"));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Downloads_stay_for_a_player_who_makes_room_unless_saves_need_theirs(bool isFull)
    {
        Serve();
        Start(Update.Value.Key);
        Answer("There is", null);
        var obstacle = Obstruct("Unpacked/Config/News.txt");
        Answer("There is", "Btn_Confirm_Only");
        Answer("The luggage won", null);
        Directory.Delete(obstacle);
        var left = Directory.GetFiles(Path.Combine(Home, "Temp"), "*", SearchOption.AllDirectories);
        Assert.All(left, file => Assert.EndsWith(".jab", file));
        // The player closes the window.
        Restart();
        if (!isFull)
        {
            Start(Update.Value.Key);
            Wait(IsOnTitle);
            Assert.Equal(Newest, GameSetting.Instance.version);
            Assert.Equal(left.Length, _server.Requests.Count(path => path.EndsWith(".jab")));
            return;
        }
        var usual = HotfixController.reserve;
        HotfixController.reserve = long.MaxValue;
        try
        {
            Start(Update.Value.Key, _server.Address + "gone/");
            Answer("The signal box", "Btn_Cancel");
            Wait(IsOnTitle);
        }
        finally
        {
            HotfixController.reserve = usual;
        }
        Assert.Empty(Directory.GetFileSystemEntries(Path.Combine(Home, "Temp")));
    }

    [Fact]
    public void A_download_that_was_cut_short_may_be_tried_again()
    {
        Serve();
        var whole = _server.Files[Folder + "rest.jab"];
        _server.Files[Folder + "rest.jab"] = whole[..^9];
        Start(Update.Value.Key);
        Answer("There is", null);
        HotfixController.Instance!.hotfixThread.Retry = 1;
        Answer("There is", "Btn_Confirm_Only");
        Answer("A piece of luggage", null);
        _server.Files[Folder + "rest.jab"] = whole;
        Answer("A piece of luggage", "Btn_Confirm");
        Answer("There is", "Btn_Confirm_Only");
        Wait(IsOnTitle);
        Assert.Equal(Newest, GameSetting.Instance.version);
    }

    [Fact]
    public void A_bundle_that_another_program_holds_is_told_of()
    {
        Serve();
        Start(Update.Value.Key);
        Answer("There is", null);
        using (new FileStream(Path.Combine(Home, "Patch", HeldBundle), FileMode.Open, FileAccess.ReadWrite, FileShare.None))
        {
            HotfixController.Instance!.Execute();
            Answer("The luggage won", null);
        }
        Answer("The luggage won", "Btn_Confirm");
        Answer("There is", null);
    }

    [Fact]
    public void A_version_file_that_cant_be_read_ends_nothing()
    {
        var file = Path.Combine(Home, "Version.cfg");
        foreach (var state in new[] { "missing", "damaged", "held" })
        {
            if (state == "damaged")
                File.WriteAllText(file, "0.4.x\n\n\n");
            using var held = state == "held" ? new FileStream(file, FileMode.Open, FileAccess.ReadWrite, FileShare.None) : null;
            Start("", "");
            Wait(IsOnTitle);
            Assert.Equal(Platform.Version, GameSetting.Instance.version);
            Restart();
        }
    }

    [Fact]
    public void Scripts_that_need_a_newer_program_ask_for_it()
    {
        Start("", "");
        Wait(IsOnTitle);
        var scripts = CBus.Instance.luaEnv!;
        scripts.Run("function Board() CS.CBus.Instance:Anything() end");
        var board = ScriptGuard.Wrap(scripts.Get<Action>("Board"), "A button")!;
        board();
        GameLoop.RunFor(1);
        Assert.False(IsAsking());
        GameSetting.Instance.version = Newest;
        board();
        Wait(IsAsking);
        // Outside a panel such a failure ends play.
        OEF.Instance.Add(this, scripts.Get<Action>("Board")!);
        GameLoop.RunFor(2);
        Assert.StartsWith("A newer train", World.Find("Canvas/Line1")!.Get<Label>()!.Text);

        static bool IsAsking() => (CBus.Instance.GetManager("UIManager") as UIManager)!.GetPanel("UI/Common/Prompt") is { Owner.Active: true };
    }

    [Fact]
    public void An_update_that_was_cut_off_goes_on_after_the_next_start()
    {
        Serve();
        var cut = Folder + ChangedBundle + ".jab";
        _server.BreaksOff.Add(cut);
        Start(Update.Value.Key);
        Answer("There is", "Btn_Confirm_Only");
        var rest = new FileInfo(Path.Combine(Home, "Temp", Folder[("Dev/Android/".Length)..], "rest.jab"));
        Wait(() =>
        {
            rest.Refresh();
            return rest.Exists && rest.Length == _server.Files[Folder + "rest.jab"].Length && _server.Requests.Contains(cut);
        });
        Assert.False(File.Exists(Path.Combine(Home, "Patch/Config/News.txt")));
        // The progress includes the first half of the other file.
        var complete = (float)rest.Length / (rest.Length + _server.Files[cut].Length);
        Wait(() => HotfixController.Instance!.hotfixThread.CalcProgressStatus(out var progress) is not null && progress > complete + 0.01f);
        HotfixController.Instance!.hotfixThread.StopDownload();
        Restart();

        _server.BreaksOff.Clear();
        // Only the missing part is downloaded now.
        _server.Files[cut] = [.. new byte[99], .. _server.Files[cut][99..]];
        var held = Path.Combine(Home, "Patch/Asset/held.asset");
        File.WriteAllText(held, "unused");
        Start(Update.Value.Key);
        Answer("There is", null);
        // It can't be deleted now, like a file that another program holds.
        File.Delete(held);
        Directory.CreateDirectory(held);
        Answer("There is", "Btn_Confirm_Only");
        Wait(IsOnTitle);
        Assert.Equal("The lighthouse is lit.", File.ReadAllText(Path.Combine(Home, "Patch/Config/News.txt")));
        Assert.EndsWith("and one more crate", File.ReadAllText(Path.Combine(Home, "Patch", ChangedBundle)));
        Assert.False(File.Exists(Path.Combine(Home, "Patch", DroppedBundle)));
        Assert.Equal([Newest, Platform.Version, Newest], File.ReadAllLines(Path.Combine(Home, "Version.cfg")));
        Assert.Equal((1, 2), (_server.Requests.Count(path => path == Folder + "rest.jab"), _server.Requests.Count(path => path == cut)));
        Assert.Equal(2, _server.Requests.Distinct().Count(path => path.EndsWith(".jab")));
        Assert.Empty(Directory.GetFiles(Path.Combine(Home, "Temp"), "*", SearchOption.AllDirectories));
        Restart();

        // The title shows the installed version, also when no server offers updates any more.
        Start(Update.Value.Key, "");
        Wait(IsOnTitle);
        Assert.Equal(Newest, GameSetting.Instance.version);
    }

    [Fact]
    public void A_patch_counts_over_the_packs_that_it_is_for()
    {
        Serve();
        var (content, target) = (Path.Combine(Home, "in"), Path.Combine(Home, "out"));
        Directory.CreateDirectory(Path.Combine(content, "Config"));
        File.WriteAllText(Path.Combine(content, "Config/News.txt"), "The lighthouse is dark again.");
        new Publication(Patch, Anywhere, Key: Update.Value.Signer).Write(content, target);
        foreach (var file in new[] { "signed.bin", "desc.bin", "rest.jab" })
            _server.Files[$"Dev/Android/{Patch}/{file}"] = File.ReadAllBytes(Path.Combine(target, "Dev/Android", Patch, file));
        _server.Files["index_Dev.txt"] = Encoding.UTF8.GetBytes(PublisherSignature.Sign($"*,*,*,*,{Newest},{Patch},,{_server.Address},{_server.Address}\n", Update.Value.Signer));
        Start(Update.Value.Key);
        Answer("There is", "Btn_Confirm_Only");
        Wait(IsOnTitle);
        Assert.Equal("The lighthouse is dark again.", File.ReadAllText(Path.Combine(Home, "Patch/Config/News.txt")));
        Assert.EndsWith("and one more crate", File.ReadAllText(Path.Combine(Home, "Patch", ChangedBundle)));
    }

    [Fact]
    public void An_update_that_the_game_couldnt_open_is_fetched_once_and_never_installed()
    {
        var (content, target) = (Path.Combine(Home, "in"), Path.Combine(Home, "out"));
        BundleFile.Write(Path.Combine(content, "Asset/Asset"), [], "another game's key");
        new Publication(Patch, _server.Address, Key: Update.Value.Signer).Write(content, target);
        foreach (var file in Directory.GetFiles(target, "*", SearchOption.AllDirectories))
            _server.Files[Path.GetRelativePath(target, file).Replace('\\', '/')] = File.ReadAllBytes(file);
        Start(Update.Value.Key);
        Answer("There is", "Btn_Confirm_Only");
        for (var starts = 0; starts < 2; starts++)
        {
            Answer("Something on the platform", "Btn_Confirm_Only");
            Wait(IsOnTitle);
            Assert.Equal(Platform.Version, GameSetting.Instance.version);
            Restart();
            Start(Update.Value.Key);
        }
        Assert.Single(_server.Requests, path => path.EndsWith(".jab"));
        Restart();
        Serve();
        Start(Update.Value.Key);
        Answer("There is", "Btn_Confirm_Only");
        Wait(IsOnTitle);
        Assert.Equal(Newest, GameSetting.Instance.version);
    }

    [Fact]
    public void One_forged_byte_and_the_game_begins_with_what_it_has()
    {
        foreach (var file in new[] { "signed.bin", "desc.bin", "rest.jab" })
        {
            Serve();
            var forged = _server.Files[Folder + file].ToArray();
            // A pack's fingerprint covers only its ends.
            forged[forged.Length / 2]++;
            _server.Files[Folder + file] = forged;
            Start(Update.Value.Key);
            if (file == "rest.jab")
                Answer("There is", "Btn_Confirm_Only");
            Answer("Something on the platform", "Btn_Confirm_Only");
            Wait(IsOnTitle);
            Assert.False(File.Exists(Path.Combine(Home, "Patch/Config/News.txt")), file);
            Assert.Equal(Platform.Version, File.ReadLines(Path.Combine(Home, "Version.cfg")).First());
            Restart();
        }
        // Only the forged pack is downloaded again.
        Serve();
        Start(Update.Value.Key);
        Answer("There is", "Btn_Confirm_Only");
        Wait(IsOnTitle);
        Assert.True(File.Exists(Path.Combine(Home, "Patch/Config/News.txt")));
        Assert.Single(_server.Requests, path => path == Folder + ChangedBundle + ".jab");
    }

    /// <summary>The packs are three quarters of what is free. They and their contents are more, but not when the packs are almost here.</summary>
    [Fact]
    public void What_has_been_downloaded_needs_no_more_room()
    {
        // There, a file takes its room before it is written.
        if (OperatingSystem.IsWindows())
            return;
        var total = new DriveInfo(Home).AvailableFreeSpace / 4 * 3;
        var count = (int)(total / int.MaxValue) + 1;
        var size = (int)(total / count);
        var files = Enumerable.Range(0, count).ToDictionary(number => $"{number}.jab", number => new VO_hotfixDescFileInfo($"{number}.jab", 1, size));
        var controller = new HotfixController();
        controller.CompareFileList(new() { files = files }, null);
        Assert.False(controller.HasRoom());
        foreach (var key in controller.toDownloadPatchList)
        {
            var part = Path.Combine(Home, "Temp", key);
            Directory.CreateDirectory(Path.GetDirectoryName(part)!);
            using var file = File.Create(part);
            file.SetLength(size - 1);
        }
        Assert.True(controller.HasRoom());
    }

    [Fact]
    public void Without_a_key_only_this_machine_is_believed()
    {
        Assert.True(PublisherSignature.Admits(_server.Address));
        Start("", "http://updates.example/");
        Wait(IsOnTitle);
        Assert.Contains(Logged, line => line.Contains("Nothing is taken from http://updates.example/"));
    }

    [Theory]
    [InlineData("../../outside/x")]
    [InlineData("/outside")]
    [InlineData("C:\\outside")]
    public void Descriptions_name_no_place_outside_the_games_folder(string path)
    {
        PackWriter.Write(Home, [], Path.Combine(Home, "pack"));
        var written = DescriptionWriter.Write(Home, ["pack"], Newest);
        var text = Encoding.Latin1.GetString(VO_hotfixDesc.Uncomparess(written)).Replace("\u0004\0pack", (char)path.Length + "\0" + path);
        Assert.Throws<InvalidDataException>(() => VO_hotfixDesc.Deserilize("forged", Encoding.Latin1.GetBytes(text)));
    }

    [Fact]
    public void A_silent_server_is_told_of_and_the_player_may_go_without_it()
    {
        Start("");
        Answer("The signal box", "Btn_Confirm");
        // The description isn't the one that the index promises.
        _server.Files[Folder + "desc.bin"] = Update.Value.Files[Folder + "desc.bin"];
        Offer(Newest, "0123");
        Answer("The signal box", "Btn_Confirm");
        Answer("The signal box", null);
        Hand.Tap(Key.Escape);
        Wait(IsOnTitle);
        Restart();

        // A second server answers in its place, also at a later try.
        _server.Files.Remove("index_Dev.txt");
        HotfixSetting.Instance.serverIndex_2 = _server.Address;
        Start("", _server.Address + "gone/");
        Answer("The signal box", null);
        Offer(Platform.Version, "");
        Answer("The signal box", "Btn_Confirm");
        Wait(IsOnTitle);
    }

    [Fact]
    public void A_page_in_place_of_the_index_is_no_index()
    {
        _server.Files["index_Dev.txt"] = Encoding.UTF8.GetBytes("\uFEFF\r\n<html>Do you accept our terms, all of them, or 1,2,3,4,5,6,7,8,9?</html>");
        // A folder in place of the file makes the write fail, like a full disk.
        Directory.CreateDirectory(Path.Combine(Home, "Version.cfg.new"));
        Start("");
        Answer("The signal box", null);
        Offer(Platform.Version, "");
        Answer("The signal box", "Btn_Confirm");
        Wait(IsOnTitle);
    }

    [Fact]
    public void A_server_that_takes_the_line_and_says_nothing_has_failed()
    {
        using var silent = new TcpListener(IPAddress.Loopback, 0);
        silent.Start();
        FileTool.silenceSeconds = 0.2f;
        try
        {
            Start("", $"http://127.0.0.1:{((IPEndPoint)silent.LocalEndpoint).Port}/");
            Answer("The signal box", null);
        }
        finally
        {
            FileTool.silenceSeconds = 10;
        }
    }

    [Fact]
    public void A_program_that_is_too_old_has_to_be_replaced()
    {
        Start("", "");
        Wait(IsOnTitle);
        Restart();
        // A newer program with the same content was started last.
        File.WriteAllLines(Path.Combine(Home, "Version.cfg"), ["8.9.9", "9.0.0", "8.9.9"]);
        Offer("9.0.0", "");
        Start("");
        Answer("A newer train", null);
        // The signal behind the message
        var view = HotfixController.Instance!.hotfixView!;
        Assert.Equal(["SZ_r_%", "SZ_y_%", "SZ_g_%"], new[] { 0.7f, 0.75f, 1 }.Select(progress =>
        {
            view.ShowProgress(progress);
            return view.Owner.Find("Group_Percent/Img_P4")!.Get<Image>()!.Sprite!.Name;
        }), StringComparer.OrdinalIgnoreCase);
    }

    [Theory]
    [InlineData("1.2.0", "1.10.0", false, false)]
    [InlineData("1.0.1.0", "1.0.0.9", true, false)]
    [InlineData("1.1.0", "1.0.9", true, true)]
    [InlineData("1.0.9", "1.0.0", true, false)]
    public void Versions_compare_as_numbers(string target, string current, bool isNewer, bool needsProgram) =>
        Assert.Equal((isNewer, needsProgram), (Tool.CheckVersion(target, current), Tool.IsUpdateClient(target, current)));

    [Fact]
    public void The_first_line_that_serves_this_program_counts()
    {
        var index = IndexData.AnalysisIndex("""
            // platform, channel, program, patch, …
            short,line
            Android,Other,*,*,1.0.0,1.0.0,a:1,http://n,http://s
            Android,*,1.0.3.0,*,1.0.3,1.0.4,http://game:81,http://n,http://s/,P,Q,True
            *,*,*,*,2.0.0,2.0.0,b:2,http://n,http://s
            """);
        var entry = IndexData.Match(index, "Android", "Dev", "1.0.3.7", "1.0.3")!;
        Assert.Equal(("1.0.4", "http://s/", "P", "Q", true, ""), (entry.serverPatchVersion, entry.staticURL_l, entry.packageMD5, entry.patchMD5, entry.isResetApp, entry.ruzu));
        Assert.Equal("2.0.0", IndexData.Match(index, "Android", "Dev", "1.0.4", "1.0.4")!.serverPatchVersion);
        Assert.Null(IndexData.Match(index[..2], "Android", "Dev", "1.0.4", "1.0.4"));
    }

    /// <summary>Puts a folder in place of a file, so that writing it fails as on a full disk.</summary>
    private string Obstruct(string file) => Directory.CreateDirectory(Path.Combine(Home, "Temp", file.Replace("VERSION", Newest))).FullName;

    /// <summary>Writes the index that the game reads first.</summary>
    private void Offer(string version, string digest) => _server.Files["index_Dev.txt"] = Encoding.UTF8.GetBytes(
        $"*,*,*,*,{Platform.Version},{version},http://127.0.0.1:8157,{_server.Address},{_server.Address},,{digest}\r\n");

    private void Start(string publisherKey, string? address = null)
    {
        HotfixSetting.Instance.serverIndex_l = address ?? _server.Address;
        GameSetting.Instance.publisherKey = publisherKey;
        Preferences.Set("UserAgreementConfirm", 1);
        Platform.SpeaksChinese = false;
        ComponentTypes.Register(typeof(Entrance).Assembly);
        LuaEnvironment.Expose(typeof(Entrance).Assembly);
        GameScenes.Register();
        World.Load("Entrance");
    }

    private static bool IsOnTitle() => CBus.Exists && (CBus.Instance.GetManager("UIManager", true) as UIManager)?.IsPanelOpened("UI/Login/Login") == true;

    private void Answer(string question, string? button)
    {
        SceneObject? tips = null;
        Wait(() => (tips = World.FindFirst<TipsView>()?.Owner.Children[0]) is { Active: true } &&
            tips.Find("Img_BG/Txt_")!.Get<Label>()!.Text.StartsWith(question, StringComparison.Ordinal));
        if (button is not null)
            tips!.Find(button)!.Get<Button>()!.Click();
    }

    private void Wait(Func<bool> condition)
    {
        for (var tries = 0; tries < 1500 && !condition(); tries++)
        {
            Thread.Sleep(5);
            GameLoop.RunFor(0.05);
        }
        Assert.True(condition(), string.Join('\n', Logged));
    }
}

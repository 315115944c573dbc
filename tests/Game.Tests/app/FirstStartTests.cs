using Authoring.Publish;
using Plume;

namespace Game.Tests.app;

/// <summary>What a new player sees before the title: the agreement and the installation of the content.</summary>
public class FirstStartTests : GameTest
{
    private const string Agreement = "Canvas/UICanvas/UserAgreement(Clone)/";

    private readonly string _shipped = Folders.Installed;

    private string Patch => Path.Combine(Home, "Patch");

    private string Version => Path.Combine(Home, "Version.cfg");

    public override void Dispose()
    {
        Folders.Installed = _shipped;
        base.Dispose();
    }

    private static void Start()
    {
        Platform.SpeaksChinese = false;
        ComponentTypes.Register(typeof(Entrance).Assembly);
        LuaEnvironment.Expose(typeof(Entrance).Assembly);
        GameScenes.Register();
        World.Load("Entrance");
        GameLoop.RunFor(0.5);
    }

    private static void Click(string path)
    {
        Assert.True(World.Find(path) is { Active: true }, path);
        World.Find(path)!.Get<Button>()!.Click();
        GameLoop.RunFor(0.1);
    }

    private static bool IsOnTitle() => CBus.Exists && (CBus.Instance.GetManager("UIManager", true) as UIManager)?.IsPanelOpened("UI/Login/Login") == true;

    [Fact]
    public void A_film_that_an_update_has_brought_plays_meanwhile()
    {
        Directory.CreateDirectory(Path.Combine(Patch, "Config"));
        File.WriteAllText(Path.Combine(Patch, "Config/Config.data"), "VideoPath=Films/first#films/lost");
        BundleFile.Write(Path.Combine(Patch, "Asset/films.asset"), [("first", "video", "", VideoClip.Pack(16, 9, 10, [new byte[1]]))]);
        Preferences.Set("UserAgreementConfirm", 1);
        Start();
        var film = World.FindFirst<VideoPlayer>()!;
        Assert.Equal("first", film.Clip?.Name);
        var music = film.Owner.Parent!.Find("Button_Music")!;
        music.Get<Button>()!.Click();
        Assert.Equal((true, "close"), (film.Owner.Get<AudioSource>()!.IsMuted, music.Get<Image>()!.Sprite?.Name));
    }

    [Fact]
    public void Nothing_runs_until_the_player_has_agreed()
    {
        Start();
        GameLoop.RunFor(5);
        Assert.False(Directory.Exists(Patch));
        Click(Agreement + "Group_CheckIn/Img_BG/Btn_Confuse");
        Assert.NotNull(World.Find("click_1"));
        Hand.Tap(Key.Escape);
        Assert.False(World.Find(Agreement + "Group_CheckInTip")?.Active == true);
        Click(Agreement + "Group_CheckIn/Img_BG/Btn_Accept");
        Assert.Equal("Stowing the luggage", World.FindFirst<HotfixView>()!.Owner.Find("Txt_State")!.Get<Label>()!.Text);
        GameLoop.RunFor(3);
        Assert.True(IsOnTitle(), string.Join('\n', Logged));
        Assert.Equal(1, Preferences.GetInt("UserAgreementConfirm"));
        Assert.Null(World.FindFirst<HotfixView>(includeInactive: true));
        Assert.DoesNotContain(Logged, line => line.StartsWith("Exception") || line.StartsWith("Error"));
    }

    [Fact]
    public void A_folder_that_cannot_be_written_to_is_named_and_tried_again()
    {
        Preferences.Set("UserAgreementConfirm", 1);
        File.WriteAllText(Patch, "not a folder");
        Start();
        var tips = World.FindFirst<TipsView>()!.Owner.Children[0];
        Assert.Contains(Home, tips.Find("Img_BG/Txt_")!.Get<Label>()!.Text);
        File.Delete(Patch);
        tips.Find("Btn_Confirm")!.Get<Button>()!.Click();
        GameLoop.RunFor(3);
        Assert.True(IsOnTitle(), string.Join('\n', Logged));
    }

    [Fact]
    public void Only_what_has_changed_is_installed_and_interrupted_work_begins_anew()
    {
        Folders.Installed = Path.Combine(Home, "Installed");
        Ship("Asset/ui.asset", "1");
        Ship("Asset/sound/old.asset", "2");
        Ship("Script/Main.lua", "3");
        Assert.Equal(3, Install());
        Assert.Equal(0, Install());

        Ship("Script/Main.lua", "another");
        File.Delete(Path.Combine(Folders.Installed, "Asset/sound/old.asset"));
        Assert.Equal(1, Install());
        Assert.False(File.Exists(Path.Combine(Patch, "Asset/sound/old.asset")));

        // Stopped half-way: there is no list, and any file may be cut short.
        File.Delete(Path.Combine(Patch, "installed.txt"));
        File.WriteAllText(Path.Combine(Patch, "Script/Main.lua"), "ano");
        Assert.Equal(1, Install());
        Assert.Equal("another", File.ReadAllText(Path.Combine(Patch, "Script/Main.lua")));
        File.Delete(Path.Combine(Patch, "Script/Main.lua"));
        Assert.Equal(1, Install());
    }

    [Fact]
    public void Files_count_by_what_they_hold()
    {
        Folders.Installed = Path.Combine(Home, "Installed");
        Ship("Asset/ui.asset", "1");
        Ship("Script/Main.lua", "3");
        Install();
        Update("Asset/ui.asset", "of the update");

        // The game's folder was copied, which gave its files new times.
        foreach (var file in Directory.GetFiles(Folders.Installed, "*", SearchOption.AllDirectories))
            File.SetLastWriteTimeUtc(file, DateTime.UtcNow.AddDays(1));
        Assert.True(new ContentInstall(Folders.Installed, Patch, Version).IsNeeded());
        Assert.Equal(0, Install());
        Assert.Equal("of the update", File.ReadAllText(Path.Combine(Patch, "Asset/ui.asset")));

        // A power cut may leave zeros where something was written.
        void Damage(string name) => File.WriteAllBytes(Path.Combine(Patch, name), new byte[new FileInfo(Path.Combine(Patch, name)).Length]);
        Damage("Script/Main.lua");
        new ContentInstall(Folders.Installed, Patch, Version).RemoveDamaged();
        Assert.Equal(1, Install());
        Assert.Equal(("of the update", "3"), (File.ReadAllText(Path.Combine(Patch, "Asset/ui.asset")), File.ReadAllText(Path.Combine(Patch, "Script/Main.lua"))));
        Damage("Asset/ui.asset");
        new ContentInstall(Folders.Installed, Patch, Version).RemoveDamaged();
        Assert.Equal(1, Install());
        Assert.Equal("1", File.ReadAllText(Path.Combine(Patch, "Asset/ui.asset")));
        Assert.False(File.Exists(Version));
    }

    [Fact]
    public void Lost_files_come_back_and_an_update_stays_as_long_as_it_can()
    {
        Folders.Installed = Path.Combine(Home, "Installed");
        Ship("Asset/ui.asset", "1");
        Ship("Asset/old.asset", "2");
        Ship("Script/Main.lua", "3");
        Install();
        Update("Asset/ui.asset", "of the update");
        Assert.Equal(0, Install());

        // Files that the update didn't change can be restored from the shipped content.
        File.Delete(Path.Combine(Patch, "Script/Main.lua"));
        Assert.Equal(1, Install());
        Assert.True(File.Exists(Version));
        Assert.Equal("of the update", File.ReadAllText(Path.Combine(Patch, "Asset/ui.asset")));

        // Files of the update can't be restored, so the shipped version is installed again, and the update must be fetched anew.
        File.Delete(Path.Combine(Patch, "Asset/ui.asset"));
        Assert.Equal(2, Install());
        Assert.False(File.Exists(Version));
        Assert.Equal(("1", "2"), (File.ReadAllText(Path.Combine(Patch, "Asset/ui.asset")), File.ReadAllText(Path.Combine(Patch, "Asset/old.asset"))));

        // A new build of the game begins without the update.
        Update("Asset/ui.asset", "of the update");
        Ship("Script/Main.lua", "of the next build");
        Assert.Equal(3, Install());
        Assert.False(File.Exists(Version));
    }

    [Fact]
    public void Bundles_that_an_update_has_just_brought_are_no_leftovers()
    {
        Folders.Installed = Path.Combine(Home, "Installed");
        Ship("Asset/ui.asset", "1");
        Ship("Asset/old.asset", "2");
        Install();
        var (folder, pack) = (Path.Combine(Home, "update"), Path.Combine(Home, "Temp/9.0.0/all.jab"));
        Directory.CreateDirectory(Path.Combine(folder, "Asset"));
        Directory.CreateDirectory(Path.GetDirectoryName(pack)!);
        File.WriteAllText(Path.Combine(folder, "Asset/ui.asset"), "of the update");
        PackWriter.Write(folder, ["Asset/ui.asset"], pack);
        HotfixSetting.Instance.serverPackageVersion = "9.0.0";

        // Only the names of such packs are known before they are unpacked.
        var update = new HotfixController();
        update.CompareFileList(null, new()
        {
            files = { ["all.jab"] = new("all.jab", HashTool.CreateTarnCRCByFilePath(pack), (int)new FileInfo(pack).Length) },
            compressedJabNames = ["all.jab"],
        });
        Assert.Equal((2, 0UL), (update.toDeleteList.Count, update.GetPatchDownloadSize(true, true)));
        update.InstallPacks();
        Assert.EndsWith("old.asset", Assert.Single(update.toDeleteList));
    }

    /// <summary>Installs a version that has another file and lacks "old.asset".</summary>
    private void Update(string name, string text)
    {
        var (folder, pack) = (Path.Combine(Home, "update"), Path.Combine(Home, "pack"));
        Directory.CreateDirectory(Path.GetDirectoryName(Path.Combine(folder, name))!);
        File.WriteAllText(Path.Combine(folder, name), text);
        PackWriter.Write(folder, [name], pack);
        File.WriteAllText(Version, "9.0.0");
        var written = new ContentInstall(Folders.Installed, Patch, Version).Add([pack], ["Asset/old.asset"], Path.Combine(Home, "staging"));
        Assert.Equal([name], written);
        File.Delete(Path.Combine(Patch, "Asset/old.asset"));
    }

    private static void Ship(string name, string text)
    {
        var path = Path.Combine(Folders.Installed, name);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
    }

    /// <returns>How many files were written.</returns>
    private int Install()
    {
        var before = Directory.Exists(Patch) ? Directory.EnumerateFiles(Patch, "*", SearchOption.AllDirectories).ToArray() : [];
        foreach (var file in before)
            File.SetLastWriteTimeUtc(file, DateTime.UnixEpoch);
        var install = new ContentInstall(Folders.Installed, Patch, Version);
        if (!install.IsNeeded())
            return 0;
        install.Run();
        Assert.Equal(1, install.Progress);
        Assert.False(install.IsNeeded());
        return Directory.EnumerateFiles(Patch, "*", SearchOption.AllDirectories).Count(file => !file.EndsWith("installed.txt") && File.GetLastWriteTimeUtc(file) != DateTime.UnixEpoch);
    }
}

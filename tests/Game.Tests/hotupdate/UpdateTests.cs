using System.IO.Compression;
using System.Text;
using as3;
using as3.flash.utils;
using as3.loomMVC.dataStructs.lmf;
using Authoring.Packs;

namespace Game.Tests.hotupdate;

/// <summary>The way from an older version to the servers' newest one.</summary>
public sealed class UpdateTests : GameTest
{
    private const string Newest = "0.1.7";

    private readonly WebServer server = new();

    private string Folder => $"Dev/Android/{Newest}/";

    public override void Dispose()
    {
        server.Dispose();
        base.Dispose();
    }

    [Fact]
    public void Newer_files_are_fetched_and_installed_before_the_game_begins()
    {
        var pack = Pack("Config/News.txt", "The lighthouse is lit.");
        server.Files[Folder + "news.jab"] = pack;
        server.Files[Folder + "desc.bin"] = Describe(("news.jab", pack));
        Offer(Newest, HashTool.CreateMD5(server.Files[Folder + "desc.bin"]));
        Start();
        Answer("There is", "Btn_Confirm_Only");
        Wait(IsOnTitle);
        Assert.Equal("The lighthouse is lit.", File.ReadAllText(Path.Combine(Home, "Patch/Config/News.txt")));
        Assert.Equal([Newest, Platform.Version, Newest], File.ReadAllLines(Path.Combine(Home, "Version.cfg")));
        Assert.DoesNotContain(Logged, line => line.StartsWith("Exception") || line.StartsWith("Error"));
    }

    [Fact]
    public void A_silent_server_and_a_wrong_description_are_told_and_tried_again()
    {
        Start();
        Answer("The signal box", "Btn_Confirm_Only");
        server.Files[Folder + "desc.bin"] = Describe();
        Offer(Newest, "0123");
        Answer("The signal box", "Btn_Confirm_Only");
        Answer("The signal box", null);
        Offer(Platform.Version, "");
    }

    [Fact]
    public void A_program_that_is_too_old_has_to_be_replaced()
    {
        Offer("9.0.0", "");
        Start();
        Answer("A newer train", null);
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

    /// <summary>Writes the index that the game reads first.</summary>
    private void Offer(string version, string digest) => server.Files["index_Dev.txt"] = Encoding.UTF8.GetBytes(
        $"*,*,*,*,{Platform.Version},{version},http://127.0.0.1:8157,{server.Address},{server.Address},,{digest}\r\n");

    private void Start()
    {
        HotfixSetting.Instance.serverIndex_l = server.Address;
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

    private byte[] Pack(string path, string text)
    {
        var file = Path.Combine(Home, "in", path);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, text);
        PackWriter.Write(Path.Combine(Home, "in"), Path.Combine(Home, "pack"));
        return File.ReadAllBytes(Path.Combine(Home, "pack"));
    }

    private static byte[] Describe(params (string Path, byte[] Bytes)[] files)
    {
        var target = new MemoryStream();
        using var writer = new BinaryWriter(target);
        writer.Write([0, 3, 0, 0, 0, 0]);
        var header = FlashCore.createObject("patchVersion", Newest, "baseVersion", Platform.Version, "date", "today");
        writer.Write(LMFEncoder.getInstance().encodeToBa(header, new ByteArray { endian = Endian.LITTLE_ENDIAN }).ToArray());
        writer.Write(files.Length);
        foreach (var (path, bytes) in files)
        {
            writer.Write([0, 0]);
            writer.Write((ushort)path.Length);
            writer.Write(Encoding.UTF8.GetBytes(path));
            writer.Write(bytes.Length);
            writer.Write(HashTool.CreateTarnCRC(bytes));
        }
        var packed = new MemoryStream();
        using (var zlib = new ZLibStream(packed, CompressionLevel.Optimal, leaveOpen: true))
            zlib.Write(target.ToArray());
        var result = packed.ToArray();
        result[0] = (byte)~result[0];
        return result;
    }
}

using LoomC.Encoders;
using Plume;

namespace Game.Tests.app;

/// <summary>Any failure at any time leads to a page that reports it and lets the player leave.</summary>
public class ErrorTests : GameTest
{
    private static SceneObject Page => World.Get("Error")!.Roots.Single(root => root.Get<ErrorScene>() is not null);

    private static void Start()
    {
        ComponentTypes.Register(typeof(Entrance).Assembly);
        LuaEnvironment.Expose(typeof(Entrance).Assembly);
        Preferences.Set("UserAgreementConfirm", 1);
        ErrorWatch.Begin();
        GameScenes.Register();
        World.Load("Entrance");
        GameLoop.RunFor(3);
    }

    private static void AssertLetsGo(string path)
    {
        Hand.Click(World.Find(path)!);
        Assert.True(GameLoop.IsQuitting);
    }

    [Fact]
    public void First_failure_is_reported_with_what_was_running()
    {
        Start();
        OEF.Instance.Add(this, () => throw new InvalidOperationException("no oil"));
        GameLoop.RunFor(1);
        Assert.StartsWith("InvalidOperationException: no oil\n   at ", CBus.Instance.errorMsg);
        Assert.Equal("[无OEF上下文]  ", CBus.Instance.errorExtension);
        Assert.Equal("Exception", CBus.Instance._errorHandle["type"]);
        Log.Exception(new IOException("a later one"));
        Assert.DoesNotContain("later", CBus.Instance.errorMsg);
        CBus.Instance.ChangeScene("Login");
        GameLoop.RunFor(1);
        var code = Page.Find("CQR")!.Get<Image>()!;
        Assert.Equal(code.Sprite!.Texture.Width * 4, code.Rect.Width);
        AssertLetsGo("Canvas/QuitButton");
    }

    [Theory]
    [InlineData("ErrorLog.AddHandleLog = function() error('collector') end")]
    [InlineData("ErrorLog.GetSendList = function() error('collector') end")]
    [InlineData("PlayerData.GetPid = function() error('no player') end")]
    public void Faulty_collectors_do_not_stand_in_the_way(string script)
    {
        Start();
        CBus.Instance.luaEnv!.Run(script);
        ((LuaManager)CBus.Instance.GetManager("LuaManager")!).InitLuaDelegate();
        Log.Exception(new IOException("no coal"));
        GameLoop.RunFor(1);
        Assert.Contains("no coal", Page.Find("Text")!.Get<Label>()!.Text);
        Assert.NotNull(Page.Find("CQR")!.Get<Image>()!.Sprite);
        AssertLetsGo("Canvas/QuitButton");
    }

    [Fact]
    public void The_code_of_a_long_report_leaves_the_words_above_it_free()
    {
        Start();
        Log.Exception(new IOException(Convert.ToHexString(new Random(1).GetItems(Enumerable.Range(0, 256).Select(static value => (byte)value).ToArray(), 9000))));
        GameLoop.RunFor(1);
        var (code, words) = (Page.Find("CQR")!, Page.Find("Line2")!);
        Assert.InRange(code.LocalPosition.y + code.Rect!.Height / 2, 0, words.LocalPosition.y - words.Rect!.Height / 2);
    }

    [Fact]
    public void A_double_click_sends_one_report_and_the_player_hears_that_it_has_arrived()
    {
        using var server = new WebServer { Files = { [""] = "{}"u8.ToArray() } };
        Start();
        // The port that follows the address then belongs to the query.
        GameSetting.Instance.serverAdress = server.Address + "?";
        Log.Exception(new IOException("no coal"));
        GameLoop.RunFor(1);
        Hand.Click(Page.Find("SendButton")!);
        Hand.Click();
        SpinWait.SpinUntil(() => server.Requests.Count > 0, 20_000);
        SpinWait.SpinUntil(() => server.Requests.Count > 1, 500);
        Assert.Single(server.Requests);
        Assert.True(SpinWait.SpinUntil(static () =>
        {
            GameLoop.RunFor(0.1);
            return Page.Find("Hint")!.Active;
        }, 20_000));
        Assert.Equal(OriginTexts.Find("Error/Sent"), Page.Find("Hint/Text")!.Get<Label>()!.Text);
    }

    [Fact]
    public void Faulty_patch_does_not_stand_in_the_way()
    {
        Start();
        RUZUManager.Instance!.PushFunc("faulty", static (_, label, _, _) => label == "beforeShowError" ? throw new IOException("patch") : null);
        RUZUManager.Instance.AddPatch("CBus", RUZUManager.PATCH_TYPE_FUNC, "faulty");
        Log.Exception(new IOException("no coal"));
        GameLoop.RunFor(1);
        AssertLetsGo("Canvas/QuitButton");
    }

    [Theory]
    [InlineData("Script/Main.lua", "return 2")]
    [InlineData("Script/Main.lua", "error('broken')")]
    [InlineData("Config/ConfigFactory.xml", "<root>")]
    public void Broken_data_ends_one_start_on_the_error_scene(string file, string text)
    {
        new ContentInstall(Folders.Installed, Path.Combine(Home, "Patch"), Path.Combine(Home, "Version.cfg")).Run();
        // A file of another length is repaired before the game reads it.
        var path = Path.Combine(Home, "Patch", file);
        File.WriteAllText(path, text.PadRight((int)new FileInfo(path).Length));
        Start();
        Assert.True(CBus.Instance.errored);
        AssertLetsGo("Canvas/QuitButton");
        Restart();
        Start();
        Assert.False(CBus.Instance.errored);
    }

    [Fact]
    public void Failing_scene_gives_way_to_the_error_scene()
    {
        Start();
        World.Register(new("Broken", () => new SceneObject("Root").Add<BrokenScene>()));
        CBus.Instance.ChangeScene("Broken");
        GameLoop.RunFor(2);
        Assert.Contains("derailed", CBus.Instance.errorMsg);
        AssertLetsGo("Canvas/QuitButton");
    }

    [Theory]
    [InlineData(1, 0.25)]
    [InlineData(3, 0.25)]
    [InlineData(2, 0.9)]
    [InlineData(1, 0.016)]
    [InlineData(4, 0.016)]
    [InlineData(5, 0.016)]
    public void A_failure_between_two_scenes_leads_to_the_error_scene(int frames, double length)
    {
        Start();
        CBus.Instance.ChangeScene("Login");
        GameLoop.RunFor(2);
        CBus.Instance.ChangeScene("endless");
        // A prompt would be lost with the scene.
        GameSetting.Instance.isOpenErrorScene = false;
        for (var frame = 0; frame * length < 20; frame++)
        {
            if (frame == frames)
            {
                Log.Exception(new IOException("no coal"));
                CBus.Instance.ChangeScene("Main");
            }
            Engine.Background.Settle();
            GameLoop.Frame(length);
        }
        Assert.Contains("no coal", Page.Find("Text")!.Get<Label>()!.Text);
        Assert.Null(World.Find("ErrorPage"));
        AssertLetsGo("Canvas/QuitButton");
    }

    [Fact]
    public void Without_a_bus_or_an_error_scene_the_plain_page_shows()
    {
        ErrorWatch.Begin();
        Log.Exception(new IOException("too early"));
        GameLoop.RunFor(0.1);
        AssertLetsGo("ErrorPage/Quit");
    }

    [Fact]
    public void An_error_scene_that_fails_gives_way_to_the_plain_page()
    {
        Start();
        World.Register(new("Error", () => throw new IOException("not here either"), Index: 1));
        Log.Exception(new IOException("no coal"));
        GameLoop.RunFor(8);
        Assert.Contains("no coal", World.Find("ErrorPage/Text")!.Get<Label>()!.Text);
        AssertLetsGo("ErrorPage/Quit");
    }

    [Fact]
    public void Colour_code_of_one_byte_is_drawn_cell_by_cell()
    {
        var code = new CQREncoder().encodeByteArray([0x41]);
        Assert.Equal(22, code.Width);
        Assert.Equal("41110000002020000004", string.Concat(ReadCells(code, 16).Take(20)));
    }

    [Theory]
    [InlineData(1, 16)]
    [InlineData(1000, 64)]
    [InlineData(1017, 64)]
    [InlineData(1019, 64)]
    [InlineData(3000, 128)]
    [InlineData(4091, 128)]
    [InlineData(5000, 192)]
    [InlineData(10000, 256)]
    [InlineData(16380, 256)]
    public void Colour_codes_can_be_read_back(int length, int side)
    {
        var bytes = new byte[length];
        new System.Random(length).NextBytes(bytes);
        var code = new CQREncoder().encodeByteArray(bytes);
        Assert.Equal(side + 6, code.Width);
        Assert.Equal(bytes, Decode(ReadCells(code, side), side, length));
    }

    [Fact]
    public void More_than_the_largest_code_holds_is_refused() =>
        Assert.Throws<InvalidDataException>(() => new CQREncoder().encodeByteArray(new byte[16381]));

    private static byte[] ReadCells(Texture code, int side)
    {
        string[] colors = ["FF0000", "00FF00", "0000FF", "FFFFFF", "000000", "FFEB04", "FF00FF", "00FFFF"];
        // A few digits may stand in the margin.
        return [.. Enumerable.Range(0, side * (side + 1)).Select(cell =>
            (byte)Array.IndexOf(colors, Convert.ToHexString(code.Pixels.Slice(((3 + cell / side) * code.Width + 3 + cell % side) * 4, 3))))];
    }

    /// <summary>Decodes the cells as a scanner does: the sizes of the levels follow from the number of digits.</summary>
    private static byte[] Decode(byte[] cells, int side, int length)
    {
        var digits = (length + 2) / 3 * 8;
        var lowest = (digits + 2) / 3 * 3;
        Assert.Equal((lowest - digits, cells[1], cells[1]), (cells[1], cells[2], cells[3]));
        var start = 6;
        for (var level = lowest / 3; ; level = (level + 2) / 3)
        {
            start += level == 1 ? 1 : (level + 2) / 3 * 3;
            if (level == 1)
                break;
        }
        Assert.Equal((cells[6], 4), (cells[4], cells[start + lowest]));
        Assert.Equal((4, 4), (cells[0], cells[Math.Max(side * side - 1, start + lowest)]));
        var bytes = new List<byte>();
        for (var index = start; index < start + digits; index += 8)
        {
            var group = cells.AsSpan(index, 8).ToArray().Aggregate(0, (sum, digit) => sum << 3 | digit);
            bytes.AddRange([(byte)(group >> 16), (byte)(group >> 8), (byte)group]);
        }
        return [.. bytes.Take(length)];
    }

    private sealed class BrokenScene : SceneBase
    {
        public override void Init() => throw new InvalidOperationException("derailed");
    }
}

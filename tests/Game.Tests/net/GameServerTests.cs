using System.Security.Cryptography;
using System.Text.Json.Nodes;
using Authoring.Publish;
using Fights;
using Lanternline.Server;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using ServerConnect.Protocol;

namespace Game.Tests.net;

/// <summary>The game and its server, talking to each other.</summary>
public sealed class GameServerTests : StartedGameTest
{
    private const string Title = "UI/Login/Login";
    private const string Prompt = "UI/Common/Prompt";

    private readonly HttpClient client = new();

    // Replaces the server's answer to a path or a method.
    private (string To, string Says)? stranger;
    private int asked = 1000;
    private WebApplication server;

    public GameServerTests()
    {
        (ServerUtil.argSalt, ServerUtil.sigSalt) = ("0123456789abcdef", "fedcba9876543210");
        server = Open("0", "--developer");
        GameSetting.Instance.UseServer(server.Urls.First());
    }

    public override void Dispose()
    {
        Close();
        client.Dispose();
        base.Dispose();
    }

    private WebApplication Open(string port, params string[] more)
    {
        var opened = GameServer.Build(ServerSettings.Parse(["--port", port, "--data", Path.Combine(Home, "server"), .. more]));
        opened.Use(async (context, next) =>
        {
            var method = (await Form.ReadAsync(context.Request))["method"];
            if (stranger is { } between && (context.Request.Path.Value == between.To || method == between.To))
                await context.Response.WriteAsync(between.Says);
            else
                await next();
        });
        opened.StartAsync().Wait();
        return opened;
    }

    /// <summary>Leaves this machine as if it had lost power, and continues at one with another folder.</summary>
    private void GoTo(string home)
    {
        Restart();
        if (Directory.Exists(Path.Combine(home, "Patch")))
            Directory.Delete(Path.Combine(home, "Patch"));
        StartedGame.Start(home);
        GameSetting.Instance.UseServer(server.Urls.First());
    }

    private bool HasUnsent(string home) => Directory.Exists(Path.Combine(home, "players")) && Directory.EnumerateFiles(Path.Combine(home, "players")).Any();

    private JsonNode Stored => Ask("Hazel", "main.index", ++asked, ("token", Enter("Hazel", "lamp")))["data"]!;

    private void Close() => server.DisposeAsync().AsTask().Wait();

    private void Board(string name, string phrase)
    {
        var form = Panels.GetPanel(Title)!.Owner.Find("Group_Form")!;
        form.Find("InputField_Name")!.Get<InputField>()!.Text = name;
        form.Find("InputField_Phrase")!.Get<InputField>()!.Text = phrase;
        form.Find("Btn_Board")!.Get<Button>()!.Click();
    }

    private void Until(Func<bool> condition)
    {
        for (var tries = 0; tries < 1000 && !condition(); tries++)
        {
            Thread.Sleep(2);
            GameLoop.RunFor(0.05);
        }
        Assert.True(condition(), string.Join('\n', Logged));
    }

    /// <summary>Waits until Hazel stands on the platform. No journey can start while the loading screen is still opening.</summary>
    private void Arrive()
    {
        Until(() => Playing == "Hazel" && World.Active.Name == "Main");
        GameLoop.RunFor(3);
    }

    private static string Playing => CBus.Instance.luaEnv!.Get<string>("PlayerData.name") ?? "";

    private static int Purse => Convert.ToInt32(Lua("return PlayerData.Num(11400001)"));

    private static bool IsAsking => Panels.GetPanel(Prompt) is { Owner.Active: true };

    private JsonNode Post(string path, IEnumerable<KeyValuePair<string, string>> form) =>
        JsonNode.Parse(client.PostAsync(server.Urls.First() + path, new FormUrlEncodedContent(form)).Result.Content.ReadAsStringAsync().Result)!;

    private JsonNode Ask(string name, string method, double time, params (string Key, string Value)[] values)
    {
        var parameters = ServerUtil.NewParams();
        foreach (var (key, value) in values)
            parameters[key] = value;
        return Post("/api/", ServerUtil.GetData(parameters, name, "oc", time, method));
    }

    private string Enter(string name, string phrase) => (string?)Post("/login_account/",
        [new("username", name), new("password", HashTool.CreateMD5(phrase).ToLowerInvariant())])["token"] ?? "";

    [Fact]
    public void A_new_conductor_signs_up_and_finds_everything_again()
    {
        Board("Hazel", "lamp");
        Arrive();
        Lua("PlayerData.Give(11400001, 60)");
        var purse = Purse;
        Until(() => !Directory.EnumerateFiles(Path.Combine(Home, "players")).Any());
        Assert.DoesNotContain("lamp", File.ReadAllText(Path.Combine(Home, "server/accounts.json")));

        Lua("Server.Leave() Travel('Login', 'Saltlamp', 'Viaduct', PlayerData.ClearLua) PlayerData.Give(11400001, 1)");
        Assert.Empty(Directory.EnumerateFiles(Path.Combine(Home, "players")));
        Until(() => Panels.GetCurrentPanelURL() == Title);
        Board("Hazel", "oil");
        GameLoop.RunFor(1);
        Assert.Equal("", Playing);
        Board("Hazel", "lamp");
        Until(() => Playing == "Hazel");
        Assert.Equal(purse, Purse);
        AssertNothingFailed();
    }

    [Fact]
    public void Whoever_is_kept_aboard_needs_no_phrase_until_it_has_changed()
    {
        void Leave()
        {
            Lua("Travel('Login', 'Saltlamp', 'Viaduct', PlayerData.ClearLua)");
            Until(() => Panels.GetCurrentPanelURL() == Title);
            GameLoop.RunFor(0.5);
            Panels.GetPanel(Title)!.Owner.Find("Group_Form/Btn_Board")!.Get<Button>()!.Click();
        }
        Panels.GetPanel(Title)!.Owner.Find("Toggle_Keep")!.Get<Toggle>()!.IsOn = true;
        Board("Hazel", "lamp");
        Arrive();
        Leave();
        Arrive();

        File.Delete(Path.Combine(Home, "server/accounts.json"));
        Leave();
        Until(() => ServerPass.Name == "");
        Assert.Equal(("", ""), (Playing, Panels.GetPanel(Title)!.Owner.Find("Group_Form/InputField_Phrase")!.Get<InputField>()!.Text));
    }

    [Fact]
    public void While_the_server_is_away_the_game_asks_and_then_goes_on()
    {
        var port = new Uri(server.Urls.First()).Port.ToString();
        Close();
        Board("Hazel", "lamp");
        Until(() => IsAsking);
        server = Open(port);
        Panels.GetPanel(Prompt)!.Owner.Find("Group_Paper/Btn_Yes")!.Get<Button>()!.Click();
        Until(() => Playing == "Hazel");
    }

    [Fact]
    public void Whoever_comes_in_gets_the_servers_patch_first()
    {
        using var key = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        var folder = Directory.CreateDirectory(Path.Combine(Home, "patch")).FullName;
        File.WriteAllText(Path.Combine(folder, "patch.txt"), "Evening 11 x lit");
        File.WriteAllText(Path.Combine(Home, "signed"), HotPatchWriter.Write(folder, key.ExportPkcs8PrivateKeyPem()));
        GameSetting.Instance.publisherKey = Convert.ToBase64String(key.ExportSubjectPublicKeyInfo());
        Close();
        server = Open("0", "--patch", Path.Combine(Home, "signed"));
        GameSetting.Instance.UseServer(server.Urls.First());
        Board("Hazel", "lamp");
        Until(() => Playing == "Hazel");
        Assert.True(RUZUManager.HasBDID("Evening"));
    }

    [Fact]
    public void On_two_machines_in_turns_the_later_evening_counts()
    {
        var other = Path.Combine(Home, "other");
        Directory.CreateDirectory(other);
        Board("Hazel", "lamp");
        Arrive();
        Until(() => !HasUnsent(Home));
        // The connection is lost, so changes stay on this machine.
        stranger = ("main.save", "<html>");
        Lua("PlayerData.Give(11400001, 1000) Server.Hurry()");
        GameLoop.RunFor(2);
        stranger = null;

        GoTo(other);
        Board("Hazel", "lamp");
        Arrive();
        Lua("PlayerData.Give(11400001, 7)");
        var purse = Purse;
        GameLoop.ShutDown();
        Assert.Equal(purse, (int)Stored["items"]!["11400001"]!);

        GoTo(Home);
        Board("Hazel", "lamp");
        Arrive();
        Assert.Equal(purse, Purse);
        // The server has nothing later, so the unsent changes count.
        stranger = ("main.save", "<html>");
        Lua("PlayerData.Give(11400001, 5) Server.Hurry()");
        GameLoop.RunFor(2);
        stranger = null;
        GoTo(Home);
        Board("Hazel", "lamp");
        Arrive();
        Assert.Equal(purse + 5, Purse);
    }

    [Fact]
    public void Whoever_boards_elsewhere_is_sent_away_here()
    {
        for (var time = 0; time < 2; time++)
        {
            Board("Hazel", "lamp");
            Arrive();
            Until(() => !HasUnsent(Home));
            var elsewhere = Stored;
            (elsewhere["visit"], elsewhere["saves"], elsewhere["exp"]) = ((double)elsewhere["visit"]! + 1, 1, 77 + time);
            Assert.True((bool)Ask("Hazel", "main.save", ++asked, ("token", Enter("Hazel", "lamp")), ("data", elsewhere.ToJsonString()))["ok"]!);
            Lua("PlayerData.Give(11400001, 1000) Server.Hurry()");
            Until(() => IsAsking);
            Assert.Contains(Panels.GetPanel(Prompt)!.Owner.GetAllBelow<Label>(), static label => label.Text.StartsWith("You have boarded elsewhere"));
            Panels.GetPanel(Prompt)!.Owner.Find("Group_Paper/Btn_Yes")!.Get<Button>()!.Click();
            Until(() => Panels.GetCurrentPanelURL() == Title);
            GameLoop.RunFor(2);
            Assert.Equal(77 + time, (int)Stored["exp"]!);
        }
        AssertNothingFailed();
    }

    [Theory]
    [InlineData("<html>Do you accept our terms?</html>")]
    [InlineData("{}")]
    [InlineData("{\"ok\":true}")]
    [InlineData("{\"ok\":false}")]
    [InlineData("[1]")]
    public void A_strangers_answer_changes_nothing(string says)
    {
        Board("Hazel", "lamp");
        Arrive();
        Until(() => !HasUnsent(Home));
        var purse = Purse;
        foreach (var to in new[] { "/login_account/", "main.index" })
        {
            GoTo(Home);
            stranger = (to, says);
            Board("Hazel", "lamp");
            Until(() => World.FindAll<Label>().Any(static label => label.Text.StartsWith("The signal box can’t be reached")));
            Assert.Equal("", Playing);
        }
        stranger = ("/info/", says);
        Board("Hazel", "lamp");
        Arrive();
        Assert.Equal(purse, Purse);
        // A save accepts any positive answer.
        if (says != "{\"ok\":true}")
        {
            stranger = ("main.save", says);
            Lua("PlayerData.Give(11400001, 9) Server.Hurry()");
            GameLoop.RunFor(3);
            Assert.True(HasUnsent(Home));
            stranger = null;
            Lua("Server.Hurry()");
            Until(() => !HasUnsent(Home));
            Assert.Equal(purse + 9, (int)Stored["items"]!["11400001"]!);
        }
        Assert.False(IsAsking);
    }

    [Fact]
    public void Changes_go_together_every_half_minute()
    {
        Board("Hazel", "lamp");
        Arrive();
        Until(() => !HasUnsent(Home));
        var saves = (double)Stored["saves"]!;
        for (var second = 0; second < 20; second++)
        {
            Lua("PlayerData.Give(11400001, 1)");
            GameLoop.RunFor(1);
            Assert.False(Panels.IsPanelOpened("UI/Common/NetMask"));
        }
        Assert.Equal(saves, (double)Stored["saves"]!);
        GameLoop.RunFor(12);
        Until(() => !HasUnsent(Home));
        Assert.Equal(Purse, (int)Stored["items"]!["11400001"]!);
    }

    [Fact]
    public void Guests_come_back_as_the_same_guest()
    {
        Lua("Server.EnterAsGuest(function(reason, name) first = name end)");
        Until(() => Lua("return first") is not null);
        Lua("Server.EnterAsGuest(function(reason, name) second = reason or name end)");
        Until(() => Lua("return second") is not null);
        Assert.StartsWith("Guest ", (string)Lua("return first")!);
        Assert.Equal(Lua("return first"), Lua("return second"));
    }

    [Fact]
    public void What_testers_grant_is_there_once_and_only_where_the_server_allows_it()
    {
        Board("Hazel", "lamp");
        Until(() => Playing == "Hazel");
        var purse = Purse;
        Until(() => !Directory.EnumerateFiles(Path.Combine(Home, "players")).Any());
        var answer = Ask("Hazel", "main.set_property", 7, ("attrs", "gold=500"));
        Assert.Equal(answer.ToJsonString(), Ask("Hazel", "main.set_property", 7, ("attrs", "gold=500")).ToJsonString());
        Assert.Single(Ask("Hazel", "main.index", 8, ("token", Enter("Hazel", "lamp")))["data"]!["granted"]!.AsArray());
        var heard = answer.ToJsonString();
        Lua($"Net.Callback([[{heard}]], function(text) said = text end)");
        Assert.Equal((purse + 500, "It is in the books."), (Purse, Lua("return said")));

        Close();
        server = Open("0");
        Assert.Equal("developer", (string?)Ask("Hazel", "main.set_property", 9, ("attrs", "gold=500"))["reason"]);
    }

    [Fact]
    public void The_testers_panel_asks_the_server()
    {
        Board("Hazel", "lamp");
        Arrive();
        var purse = Purse;
        GMTool.Begin();
        var panel = GMTool.instance!;
        panel.Show(true);
        panel.Owner.Find("BG/Up/SetGold/InputField")!.Get<InputField>()!.Text = "500";
        panel.ButtonEvent(GMTool.ButtonType.Enter);
        Assert.Equal(purse, Purse);
        Until(() => Purse == purse + 500);
        AssertNothingFailed();
    }

    [Fact]
    public void Strangers_get_nothing()
    {
        Assert.True((bool)Post("/create_account/", [new("username", "Hazel"), new("password1", "lamp"), new("password2", "lamp")])["ok"]!);
        Assert.Equal("taken", (string?)Post("/create_account/", [new("username", "Hazel"), new("password1", "oil"), new("password2", "oil")])["reason"]);
        Assert.Equal("", Enter("Hazel", "oil"));
        Assert.Equal("pass", (string?)Ask("Hazel", "main.index", 1, ("token", "made up"))["reason"]);
        Assert.Equal("signature", (string?)Post("/api/", [new("pid", "Hazel"), new("method", "main.index"), new("token", Enter("Hazel", "lamp"))])["reason"]);
    }

    [Fact]
    public void What_a_player_owns_is_repeated_to_nobody_else()
    {
        Post("/create_account/", [new("username", "Hazel"), new("password1", "lamp"), new("password2", "lamp")]);
        var pass = Enter("Hazel", "lamp");
        Assert.Equal("pass", (string?)Ask("Hazel", "main.index", 5, ("token", "made up"))["reason"]);
        Assert.True((bool)Ask("Hazel", "main.index", 5, ("token", pass))["ok"]!);
        Assert.Equal("pass", (string?)Ask("Hazel", "main.index", 5, ("token", "made up"))["reason"]);
    }

    [Fact]
    public void A_new_phrase_needs_the_code_that_was_sent()
    {
        Post("/create_account/", [new("username", "Hazel"), new("password1", "lamp"), new("password2", "lamp"), new("phone", "77")]);
        string SendTo(string phone)
        {
            var output = Console.Out;
            var written = new StringWriter();
            Console.SetOut(written);
            Post("/get_phone_security_code/", [new("phone_number", phone)]);
            Console.SetOut(output);
            return written.ToString().Trim()[^6..];
        }
        bool Comes(string name, string with) => (bool)Post("/account_login/", [new("username", name), new("code", with)])["ok"]!;
        Assert.Equal((true, false, true), (Comes("Hazel", SendTo("77")), Comes("Hazel", SendTo("Hazel")), Comes("78", SendTo("78"))));
        var code = SendTo("77");
        JsonNode Change(string with) => Post("/change_password/", [new("username", "Hazel"), new("code", with), new("new_password", "oil")]);
        Assert.True((bool)Change(code)["ok"]!);
        Assert.Equal("code", (string?)Change(code)["reason"]);
        Assert.Equal((true, false), (Enter("Hazel", "oil") != "", Enter("Hazel", "lamp") != ""));
    }
}

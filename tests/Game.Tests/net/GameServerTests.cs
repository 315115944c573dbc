using System.Collections.Concurrent;
using System.Diagnostics;
using System.IO.Pipes;
using System.Security.Cryptography;
using System.Text.Json.Nodes;
using Authoring.Publish;
using Fights;
using Lanternline.Server;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.Hosting;
using Microsoft.Extensions.Logging;
using ServerConnect.Protocol;
using Hand = Tests.Hand;

namespace Game.Tests.net;

/// <summary>The game and its server, talking to each other.</summary>
public sealed class GameServerTests : StartedGameTest
{
    private const string Title = "UI/Login/Login";
    private const string Prompt = "UI/Common/Prompt";

    private readonly HttpClient _client = new();
    private readonly Operator _operator = new();

    // Replaces the server's answer to a path or a method.
    private (string To, string Says)? _stranger;
    private int _asked = 1000;
    private WebApplication _server;

    public GameServerTests()
    {
        (ServerUtil.argSalt, ServerUtil.sigSalt) = ("0123456789abcdef", "fedcba9876543210");
        _server = Open("0", "--developer");
        GameSetting.Instance.UseServer(_server.Urls.First() + "/");
        SignUp("Hazel", "lamp");
    }

    public override void Dispose()
    {
        Close();
        _client.Dispose();
        base.Dispose();
    }

    /// <summary>Reads what the server puts out.</summary>
    private sealed class Operator : ILoggerProvider, ILogger
    {
        public ConcurrentQueue<string> Read { get; } = [];
        public ILogger CreateLogger(string category) => this;
        public bool IsEnabled(LogLevel level) => true;
        public IDisposable? BeginScope<T>(T state) where T : notnull => null;
        public void Log<T>(LogLevel level, EventId kind, T state, Exception? failure, Func<T, Exception?, string> textOf) => Read.Enqueue(textOf(state, failure));
        public void Dispose() { }
    }

    private WebApplication Open(string port, params string[] more)
    {
        var opened = GameServer.Build(ServerSettings.Parse(["--port", port, "--data", Files, .. more]));
        opened.Services.GetRequiredService<ILoggerFactory>().AddProvider(_operator);
        opened.Use(async (context, next) =>
        {
            var method = (await Form.ReadAsync(context.Request))["method"];
            if (_stranger is { } between && (context.Request.Path.Value == between.To || method == between.To))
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
        GameSetting.Instance.UseServer(_server.Urls.First());
    }

    private bool HasUnsent(string home) => Directory.Exists(Path.Combine(home, "players")) && Directory.EnumerateFiles(Path.Combine(home, "players")).Any();

    private JsonNode Stored => Ask("Hazel", "main.index", ++_asked, ("token", Enter("Hazel", "lamp")))["data"]!;

    /// <summary>Waits for the last request of a game that is closing, which runs no more frames.</summary>
    private void UntilStored(string part) =>
        Assert.True(SpinWait.SpinUntil(() => Database.Text($"SELECT owned FROM players WHERE name = 'Hazel'")?.Contains(part) == true, 5000));

    private string Files => Path.Combine(Home, "server");

    private Database Database => _server.Services.GetRequiredService<Database>();

    private List<string> Accounts => Database.Read($"SELECT name FROM accounts", static row => row.GetString(0));

    private JsonNode Save(JsonNode owned) => Ask("Hazel", "main.save", ++_asked, ("token", Enter("Hazel", "lamp")), ("data", owned.ToJsonString()));

    private void Close() => _server.DisposeAsync().AsTask().Wait();

    private void Reopen(params string[] options)
    {
        Close();
        _server = Open("0", options);
        GameSetting.Instance.UseServer(_server.Urls.First());
    }

    [Fact]
    public void Reports_of_failures_are_named_in_the_output()
    {
        // The second one has its log packed.
        foreach (var (bug, feature) in new[] { ("no rails left", "an update"), ("c3dlZXA=", @"no coal in C:\Users\Jane Doe\shed/_Main" + "\u001b[2J\u202e") })
        {
            using var report = new HttpRequestMessage(HttpMethod.Post, _server.Urls.First() + "/bug_report_detail") { Content = new FormUrlEncodedContent([new("bug", bug), new("feature", feature)]) };
            Assert.True(_client.Send(report).IsSuccessStatusCode);
        }
        Assert.Equal(["A player's game reports: no rails left", @"A player's game reports: no coal in C:\Users\…\shed/_Main…[2J…"], _operator.Read);
    }

    [Fact]
    public void Nobody_waits_for_an_operator_who_has_stopped_reading()
    {
        var output = Console.Out;
        using var pipe = new AnonymousPipeServerStream(PipeDirection.Out);
        Console.SetOut(new StreamWriter(pipe) { AutoFlush = true });
        Reopen();
        Console.SetOut(output);
        var reports = new Thread(() => Enumerable.Range(0, 9000).ToList().ForEach(number => _server.Logger.LogWarning("Report {Number}", number))) { IsBackground = true };
        reports.Start();
        Assert.True(reports.Join(9000));
        pipe.DisposeLocalCopyOfClientHandle();
    }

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

    /// <param name="from">The address for which a proxy asks, or none.</param>
    private JsonNode Post(string path, IEnumerable<KeyValuePair<string, string>> form, string? from = null)
    {
        using var request = new HttpRequestMessage(HttpMethod.Post, _server.Urls.First() + path) { Content = new FormUrlEncodedContent(form) };
        if (from is not null)
            request.Headers.Add("X-Forwarded-For", from);
        return JsonNode.Parse(_client.Send(request).EnsureSuccessStatusCode().Content.ReadAsStringAsync().Result)!;
    }

    private JsonNode SignUp(string name, string phrase, string phone = "") =>
        Post("/create_account/", [new("username", name), new("password1", phrase), new("password2", phrase), new("phone", phone)]);

    private JsonNode Ask(string name, string method, double time, params (string Key, string Value)[] values)
    {
        var parameters = ServerUtil.NewParams();
        foreach (var (key, value) in values)
            parameters[key] = value;
        return Post("/api/", ServerUtil.GetData(parameters, name, "oc", time, method));
    }

    private static string Hashed(string phrase) => HashTool.CreateMD5(phrase).ToLowerInvariant();

    private string Enter(string name, string phrase) => (string?)Post("/login_account/", [new("username", name), new("password", Hashed(phrase))])["token"] ?? "";

    /// <summary>Asks for a code, and reads it as the operator does.</summary>
    private string CodeFor(string phone, string? from = null)
    {
        Post("/get_phone_security_code/", [new("phone_number", phone)], from);
        return _operator.Read.Last()[^8..];
    }

    private JsonNode Come(string name, string code, string phrase = "", string? from = null) =>
        Post("/account_login/", [new("username", name), new("code", code), new("password", phrase)], from);

    /// <summary>A slip in the name would begin another game, and signing up sends the phrase as it is.</summary>
    [Fact]
    public void A_new_name_is_asked_about_before_it_gets_an_account()
    {
        void Answer(string button)
        {
            Board("Hazle", "lamp");
            Until(() => IsAsking);
            Assert.Equal(["Hazel"], Accounts);
            Panels.GetPanel(Prompt)!.Owner.Find("Group_Paper/" + button)!.Get<Button>()!.Click();
            GameLoop.RunFor(1);
        }
        Answer("Btn_No");
        Assert.Equal(["Hazel"], Accounts);
        Answer("Btn_Yes");
        Until(() => Playing == "Hazle");
        AssertNothingFailed();
    }

    /// <summary>An update may name a server when people have played for months.</summary>
    [Fact]
    public void Who_has_played_without_a_server_goes_on_with_it()
    {
        Lua("PlayerData.Enter('Tam') PlayerData.Give(11400001, 60)");
        var purse = Purse;
        GameLoop.RunFor(0.1);
        Lua("PlayerData.ClearLua()");
        LocalAccounts.Enter("Tam", "");
        LocalAccounts.Keep("Tam");
        Panels.DestroyTemplate(Title);
        Panels.Open(Title);
        Board(Panels.GetPanel(Title)!.Owner.Find("Group_Form/InputField_Name")!.Get<InputField>()!.Text, "oil");
        Until(() => IsAsking);
        Assert.StartsWith("Your train is here", Panels.GetPanel(Prompt)!.Owner.Find("Group_Paper/Txt_Words")!.Get<Label>()!.Text);
        Panels.GetPanel(Prompt)!.Owner.Find("Group_Paper/Btn_Yes")!.Get<Button>()!.Click();
        Until(() => Playing == "Tam");
        Assert.Equal(purse, Purse);
        Lua("Server.Hurry()");
        Until(() => Database.Text($"SELECT owned FROM players WHERE name = 'Tam'")?.Contains($"\"11400001\":{purse}") == true);
    }

    /// <summary>Nobody sees a space behind a name, nor whether an input method wrote the phrase, but accounts were made with both.</summary>
    [Theory]
    [InlineData("Tam", "20!")]
    [InlineData("Tam", "20！")]
    [InlineData("Tam ", "20！")]
    public void What_an_input_method_writes_unseen_locks_nobody_out(string name, string phrase)
    {
        SignUp(name, phrase);
        Board("Tam ", "21！");
        Until(() => World.FindAll<Label>().Any(static label => label.Text.StartsWith("That is not the phrase")));
        Assert.False(IsAsking);
        Board("Tam ", "20！");
        Until(() => Playing == name);
    }

    /// <summary>The game repeats a request whose answer comes too late, and the server has carried out the first.</summary>
    [Fact]
    public void Whoever_signs_up_over_a_bad_line_is_let_in()
    {
        Board("Tam", "oil");
        Until(() => IsAsking);
        SignUp("Tam", "oil");
        Panels.GetPanel(Prompt)!.Owner.Find("Group_Paper/Btn_Yes")!.Get<Button>()!.Click();
        Until(() => Playing == "Tam");
    }

    [Fact]
    public void A_conductor_finds_everything_again()
    {
        Board("Hazel", "lamp");
        Arrive();
        Lua("PlayerData.Give(11400001, 60)");
        var purse = Purse;
        var unsent = new DirectoryInfo(Path.Combine(Home, "players"));
        Until(() => Directory.Exists(unsent.FullName) && !unsent.EnumerateFiles().Any());

        Lua("Server.Leave() Travel('Login', 'Saltlamp', 'Viaduct', PlayerData.ClearLua) PlayerData.Give(11400001, 1)");
        Assert.Empty(Directory.EnumerateFiles(Path.Combine(Home, "players")));
        Until(() => Panels.GetCurrentPanelURL() == Title);
        Assert.Equal("Hazel", Panels.GetPanel(Title)!.Owner.Find("Group_Form/InputField_Name")!.Get<InputField>()!.Text);
        Board("Hazel", "oil");
        GameLoop.RunFor(1);
        Assert.Equal("", Playing);
        GameSetting.Instance.version = "9.0.1";
        Board("Hazel", "lamp");
        Until(() => Playing == "Hazel");
        Assert.Equal(purse, Purse);
        Assert.Equal(purse, Convert.ToInt32(Lua("return PlayerData.Before('9.0.1').items['11400001']")));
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

        Database.Run($"DELETE FROM passes");
        Leave();
        Until(() => ServerPass.Name == "");
        Assert.Equal(("", "", ""), (ServerPass.Pass, Playing, Panels.GetPanel(Title)!.Owner.Find("Group_Form/InputField_Phrase")!.Get<InputField>()!.Text));
    }

    [Fact]
    public void While_the_server_is_away_the_game_asks_and_then_goes_on()
    {
        var port = new Uri(_server.Urls.First()).Port.ToString();
        Close();
        Board("Hazel", "lamp");
        Until(() => IsAsking);
        _server = Open(port);
        Panels.GetPanel(Prompt)!.Owner.Find("Group_Paper/Btn_Yes")!.Get<Button>()!.Click();
        Until(() => Playing == "Hazel");
    }

    /// <summary>Only an answer of "no" signs out, not another way of closing the question.</summary>
    [Theory]
    [InlineData("Panels():Open('UI/Crew/Crew')")]
    [InlineData("CommonTips.Ask { text = 'A fork', yes = 'Left', no = 'Right' }")]
    [InlineData("Home.Enter()")]
    public void What_opens_while_the_server_is_away_signs_nobody_out(string opening)
    {
        var port = new Uri(_server.Urls.First()).Port.ToString();
        Board("Hazel", "lamp");
        Arrive();
        Until(() => !HasUnsent(Home));
        Close();
        Lua("PlayerData.Give(11400001, 5) Server.Hurry()");
        Until(() => IsAsking);
        Lua(opening);
        GameLoop.RunFor(5);
        Assert.Equal("Hazel", Playing);
        _server = Open(port);
        Until(() =>
        {
            if (IsAsking)
                Hand.Click(Panels.GetPanel(Prompt)!.Owner.Find("Group_Paper/Btn_Yes")!);
            return !IsAsking && !HasUnsent(Home);
        });
        AssertNothingFailed();
    }

    /// <summary>An offer of skills stops the clock there, and foes don't wait for an answer.</summary>
    [Fact]
    public void While_the_server_is_away_the_wood_waits_for_the_player()
    {
        void Choose()
        {
            EndlessManager.Inst!.randomSkill!.skills[0].btn!.Click();
            GameLoop.RunFor(0.1);
        }
        Board("Hazel", "lamp");
        Arrive();
        Lua("PlayerData.See 'wood' CS.CBus.Instance:ChangeScene('endless')");
        Until(() => Alive(EndlessManager.Inst) && OEF.Instance.isSysPause);
        Choose();
        Close();
        // As if it had been sent just before
        Partner.Manager<ServerConnect.ServerConnectManager>().Add(Partner.Factory<ProtocolFactory>().CreateProtocol(ProtocolType.Info), false);
        Until(() => Panels.IsTipOpened("UI/Common/NetMask"));
        EndlessManager.Inst!.GetExp(15);
        Until(() => !Panels.IsTipOpened("UI/Common/NetMask"));
        Choose();
        Until(() => IsAsking);
        GameLoop.RunFor(0.1);
        Assert.True(OEF.Instance.isSysPause);
    }

    /// <summary>Until the answer comes, nothing can be pressed.</summary>
    [Theory]
    [InlineData("Battles.Start(20100001)")]
    [InlineData("Arena.Enter()")]
    public void Changes_wait_until_there_are_no_foes(string way)
    {
        Board("Hazel", "lamp");
        Arrive();
        Lua(Experienced + "PlayerData.See 'wood'");
        Until(() => !HasUnsent(Home));
        Lua(way);
        Until(() => CBus.Instance.currentScene is "BattleMain" or "endless" && !Partner.Manager<LoadingManager>().isLoading);
        Lua("PlayerData.Give(11400001, 5) Server.Hurry()");
        for (var second = 0; second < 10; second++)
        {
            GameLoop.RunFor(1);
            Thread.Sleep(20);
        }
        Assert.True(HasUnsent(Home));
        Lua("Travel('Main', 'Viaduct', 'Saltlamp')");
        Until(() => !HasUnsent(Home));
    }

    [Fact]
    public void Return_pressed_again_and_again_signs_in_once()
    {
        Lua("visits = 0 local enter = PlayerData.Enter function PlayerData.Enter(name) visits = visits + 1 enter(name) end");
        Board("Hazel", "lamp");
        Hand.Click(Panels.GetPanel(Title)!.Owner.Find("Group_Form/InputField_Phrase")!);
        for (var time = 0; time < 50; time++)
        {
            Hand.Tap(Key.Return);
            Thread.Sleep(5);
        }
        Until(() => Playing == "Hazel");
        GameLoop.RunFor(3);
        Assert.Equal(1, Convert.ToInt32(Lua("return visits")));
    }

    [Fact]
    public void Two_buttons_within_one_slow_frame_sign_in_once()
    {
        Board("Hazel", "lamp");
        // The title screen opened before there was a server.
        var guest = Panels.GetPanel(Title)!.Owner.Find("Btn_Guest")!;
        guest.SetActive(true);
        var place = guest.GetAbove<Canvas>()!.ToScreen(guest.Position);
        Input.MovePointer(place.x, place.y);
        Input.SetButton(0, true);
        Input.SetButton(0, false);
        Arrive();
        Until(() => !HasUnsent(Home));
        Assert.Equal(["Hazel"], Accounts);
        AssertNothingFailed();
    }

    [Fact]
    public void Whoever_comes_in_gets_the_servers_patch_first()
    {
        using var key = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        var folder = Directory.CreateDirectory(Path.Combine(Home, "patch")).FullName;
        File.WriteAllText(Path.Combine(folder, "patch.txt"), "Evening 11 x lit");
        File.WriteAllText(Path.Combine(Home, "signed"), HotPatchWriter.Write(folder, key.ExportPkcs8PrivateKeyPem()));
        GameSetting.Instance.publisherKey = Convert.ToBase64String(key.ExportSubjectPublicKeyInfo());
        Reopen("--patch", Path.Combine(Home, "signed"));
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
        _stranger = ("main.save", "<html>");
        Lua("PlayerData.Give(11400001, 1000) Server.Hurry()");
        GameLoop.RunFor(2);
        _stranger = null;

        GoTo(other);
        Board("Hazel", "lamp");
        Arrive();
        Lua("PlayerData.Give(11400001, 7)");
        var purse = Purse;
        GameLoop.ShutDown();
        UntilStored($"\"11400001\":{purse}");

        GoTo(Home);
        Board("Hazel", "lamp");
        Arrive();
        Assert.Equal(purse, Purse);
        // The server has nothing later, so the unsent changes count.
        _stranger = ("main.save", "<html>");
        Lua("PlayerData.Give(11400001, 5) Server.Hurry()");
        GameLoop.RunFor(2);
        _stranger = null;
        GoTo(Home);
        Board("Hazel", "lamp");
        Arrive();
        Assert.Equal(purse + 5, Purse);
    }

    [Fact]
    public void What_is_saved_while_the_game_closes_reaches_the_server()
    {
        Board("Hazel", "lamp");
        Arrive();
        Lua("PlayerData.See('video/departure') Journey.Start()");
        Until(() => Panels.IsPanelOpened("UI/Journey/Journey") && !HasUnsent(Home));
        GameLoop.RunFor(2);
        var place = (string)Lua("return Json.encode { remain = Manager('TrainManager').RemainDistance }")!;
        GameLoop.ShutDown();
        UntilStored(place.Trim('{', '}'));
    }

    /// <summary>The server takes nothing more from a machine that has signed out.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_last_changes_arrive_before_the_player_is_signed_out(bool isClosing)
    {
        Board("Hazel", "lamp");
        Arrive();
        Until(() => !HasUnsent(Home));
        Lua("PlayerData.Give(11400001, 9)");
        var purse = Purse;
        // No answer
        _stranger = ("main.save", "");
        Lua("Server.Leave() Travel('Login', 'Saltlamp', 'Viaduct', PlayerData.ClearLua)");
        Until(() => IsAsking);
        _stranger = null;
        if (isClosing)
            GameLoop.ShutDown();
        else
        {
            Panels.GetPanel(Prompt)!.Owner.Find("Group_Paper/Btn_Yes")!.Get<Button>()!.Click();
            Until(() => !HasUnsent(Home));
        }
        UntilStored($"\"11400001\":{purse}");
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
            // The second is sent anew because the first answer was lost.
            for (var save = 0; save < 2; save++)
                Assert.True((bool)Save(elsewhere)["ok"]!);
            elsewhere["saves"] = 0;
            Assert.Equal("older", (string?)Save(elsewhere)["reason"]);
            // The second time, nothing has changed here.
            Lua(time == 0 ? "PlayerData.Give(11400001, 1000) Server.Hurry()" : "Server.Hurry()");
            Until(() => IsAsking);
            Assert.Contains(Panels.GetPanel(Prompt)!.Owner.GetAllBelow<Label>(), static label => label.Text.StartsWith("You have boarded elsewhere"));
            Panels.GetPanel(Prompt)!.Owner.Find("Group_Paper/Btn_Yes")!.Get<Button>()!.Click();
            Until(() => Panels.GetCurrentPanelURL() == Title);
            GameLoop.RunFor(2);
            Assert.Equal(77 + time, (int)Stored["exp"]!);
        }
        AssertNothingFailed();
    }

    /// <summary>As after the phrase was changed, or an older copy of the database was put back</summary>
    [Fact]
    public void Whose_pass_counts_no_more_signs_in_again_and_loses_nothing()
    {
        Board("Hazel", "lamp");
        Arrive();
        Until(() => !HasUnsent(Home));
        Database.Run($"DELETE FROM passes");
        Lua("PlayerData.Give(11400001, 9) Server.Hurry()");
        var purse = Purse;
        Until(() => IsAsking);
        Panels.GetPanel(Prompt)!.Owner.Find("Group_Paper/Btn_Yes")!.Get<Button>()!.Click();
        Until(() => Panels.GetCurrentPanelURL() == Title);
        GameLoop.RunFor(2);
        Board("Hazel", "lamp");
        Arrive();
        Assert.Equal(purse, Purse);
        Until(() => !HasUnsent(Home));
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
            _stranger = (to, says);
            Board("Hazel", "lamp");
            Until(() => World.FindAll<Label>().Any(static label => label.Text.StartsWith("The signal box can’t be reached")));
            Assert.Equal("", Playing);
        }
        _stranger = ("/info/", says);
        Board("Hazel", "lamp");
        Arrive();
        Assert.Equal(purse, Purse);
        // A save accepts any positive answer.
        if (says != "{\"ok\":true}")
        {
            _stranger = ("main.save", says);
            Lua("PlayerData.Give(11400001, 9) Server.Hurry()");
            GameLoop.RunFor(3);
            Assert.True(HasUnsent(Home));
            _stranger = null;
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

        // A change that comes while others are being sent follows them.
        Lua("PlayerData.Give(11400001, 1)");
        GameLoop.RunFor(1);
        Lua("Server.Hurry() Server.Step() PlayerData.Give(11400001, 1)");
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
        var unsent = new DirectoryInfo(Path.Combine(Home, "players"));
        Until(() => Directory.Exists(unsent.FullName) && !unsent.EnumerateFiles().Any());
        var answer = Ask("Hazel", "main.set_property", 7, ("attrs", "gold=500"));
        Reopen("--developer");
        Assert.Equal(answer.ToJsonString(), Ask("Hazel", "main.set_property", 7, ("attrs", "gold=500")).ToJsonString());
        Assert.Single(Stored["granted"]!.AsArray());
        Ask("Hazel", "main.set_property", 8, ("attrs", "gold=1"));
        Assert.Equal(["gold=500", "gold=1"], Stored["granted"]!.AsArray().Select(static gift => (string?)gift!["attrs"]));
        var heard = answer.ToJsonString();
        Lua($"Net.Callback([[{heard}]], function(text) said = text end)");
        Assert.Equal((purse + 500, "It is in the books."), (Purse, Lua("return said")));

        Reopen();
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
        Assert.Equal("taken", (string?)SignUp("Hazel", "oil")["reason"]);
        Assert.Equal("incomplete", (string?)Post("/create_account/", [new("username", "Tam"), new("password1", "oil"), new("password2", "oli")])["reason"]);
        Assert.Equal("", Enter("Hazel", "oil"));
        Assert.Equal("pass", (string?)Ask("Hazel", "main.index", 1, ("token", "made up"))["reason"]);
        var pass = Enter("Hazel", "lamp");
        var changed = ServerUtil.GetData(ServerUtil.NewParams(), "Tam", "oc", 1, "main.index").Select(field => field.Key == "pid" ? new(field.Key, "Hazel") : field);
        Assert.Equal("signature", (string?)Post("/api/", [.. changed, new("token", pass)])["reason"]);
        Assert.Equal("signature", (string?)Post("/index/", [new("openid", "Hazel"), new("access_token", pass)])["reason"]);
        Assert.StartsWith("A game was refused", Assert.Single(_operator.Read));
    }

    [Fact]
    public void Nobody_fills_the_list_of_accounts_with_one_name()
    {
        Assert.Equal("incomplete", (string?)SignUp(new('x', 1 << 20), "oil")["reason"]);
        Assert.Equal("incomplete", (string?)SignUp("Tam", "oil", new('7', 1 << 20))["reason"]);
        Assert.Equal(["Hazel"], Accounts);
    }

    [Theory]
    [InlineData("{")]
    [InlineData("[1]")]
    [InlineData("{\"lv\":1,\"lv\":2}")]
    [InlineData("{\"lv\":\"\\ud83d\"}")]
    [InlineData("{\"\\ud83d\":1}")]
    public void What_could_not_be_sent_back_is_not_stored(string data)
    {
        Assert.Equal("data", (string?)Ask("Hazel", "main.save", ++_asked, ("token", Enter("Hazel", "lamp")), ("data", data))["reason"]);
        Assert.Null(Stored);
    }

    [Fact]
    public void What_is_stored_lets_nobody_in()
    {
        var pass = (string)SignUp("Tam", "oilcan")["token"]!;
        Assert.True((bool)Ask("Tam", "main.save", ++_asked, ("token", pass), ("data", "{}"))["ok"]!);
        var copy = Path.Combine(Home, "copy.db");
        Database.Run($"VACUUM INTO {copy}");
        var stored = File.ReadAllText(copy);
        Assert.Contains("Tam", stored);
        Assert.All(["oilcan", Hashed("oilcan"), pass], secret => Assert.DoesNotContain(secret, stored, StringComparison.OrdinalIgnoreCase));
    }

    /// <summary>A new account on the server's machine lacks even the folder for such data.</summary>
    [Fact]
    public void Accounts_are_kept_in_one_place_wherever_the_server_is_started()
    {
        const string Variable = "XDG_DATA_HOME";
        var before = Environment.GetEnvironmentVariable(Variable);
        Environment.SetEnvironmentVariable(Variable, Path.Combine(Home, "missing"));
        var folder = ServerSettings.Parse([]).Data;
        Environment.SetEnvironmentVariable(Variable, before);
        Assert.True(Path.IsPathRooted(folder), folder);
    }

    [Fact]
    public void A_damaged_database_is_named_and_kept()
    {
        Close();
        var path = Path.Combine(Files, "server.db");
        var sound = File.ReadAllBytes(path);
        foreach (var damaged in new[] { [], "no database"u8.ToArray(), [.. sound[..4096], .. new byte[sound.Length - 4096]] })
        {
            File.WriteAllBytes(path, damaged);
            Assert.Contains(path, Assert.Throws<IOException>(() => Open("0")).Message);
            Assert.Equal(damaged, File.ReadAllBytes(path));
        }
        File.Move(path, path + "-wal");
        Assert.Contains(path, Assert.Throws<FileNotFoundException>(() => Open("0")).Message);
        File.Delete(path + "-wal");
        File.WriteAllBytes(path, sound);
        _server = Open("0");
        Assert.NotEqual("", Enter("Hazel", "lamp"));
    }

    [Fact]
    public void What_a_player_owns_is_repeated_to_nobody_else()
    {
        var pass = Enter("Hazel", "lamp");
        Assert.Equal("pass", (string?)Ask("Hazel", "main.index", 5, ("token", "made up"))["reason"]);
        Assert.True((bool)Ask("Hazel", "main.index", 5, ("token", pass))["ok"]!);
        Assert.Equal("pass", (string?)Ask("Hazel", "main.index", 5, ("token", "made up"))["reason"]);
        // An answer that only reads is made anew, also for a repeated request.
        Ask("Hazel", "main.save", 6, ("token", pass), ("data", """{"lv":4}"""));
        Assert.Equal(4, (int)Ask("Hazel", "main.index", 5, ("token", pass))["data"]!["lv"]!);
    }

    [Fact]
    public void A_pass_counts_until_its_machine_signs_out_or_eight_others_have_come()
    {
        bool Counts(string pass) => (bool)Ask("Hazel", "main.index", ++_asked, ("token", pass))["ok"]!;
        var other = Enter("Hazel", "lamp");
        Assert.True(Counts(other));
        // Tries whose answers were lost push out only each other.
        var passes = Enumerable.Range(0, 9).Select(_ => Enter("Hazel", "lamp")).ToArray();
        Assert.True(Counts(other));
        Assert.Equal([false, .. Enumerable.Repeat(true, 8)], passes.Select(Counts));
        Enter("Hazel", "lamp");
        Assert.False(Counts(other));
        // The second request is the first, repeated.
        for (var time = 0; time < 2; time++)
            Assert.True((bool)Ask("Hazel", "main.cancel", 5, ("token", passes[8]))["ok"]!);
        Assert.Equal((true, false), (Counts(passes[7]), Counts(passes[8])));
    }

    [Fact]
    public void A_new_phrase_needs_the_code_that_was_sent()
    {
        SignUp("Tam", "lamp", "77");
        bool Comes(string name, string with) => (bool)Come(name, with)["ok"]!;
        Assert.Equal((true, false, true), (Comes("Tam", CodeFor("77")), Comes("Tam", CodeFor("Tam")), Comes("78", CodeFor("78"))));
        var pass = (string)Come("Tam", CodeFor("77"))["token"]!;
        var code = CodeFor("77");
        JsonNode Change(string with) => Post("/change_password/", [new("username", "Tam"), new("code", with), new("new_password", "oil")]);
        Assert.True((bool)Change(code)["ok"]!);
        Assert.Equal("code", (string?)Change(code)["reason"]);
        Assert.Equal("pass", (string?)Ask("Tam", "main.index", ++_asked, ("token", pass))["reason"]);
        Assert.Equal((true, false), (Enter("Tam", "oil") != "", Enter("Tam", "lamp") != ""));
    }

    [Fact]
    public void Who_made_an_account_with_the_phone_of_another_is_out_when_its_owner_comes()
    {
        var pass = (string)SignUp("78", "mine", "78")["token"]!;
        // The game sends the phrase hashed with one form, and plain with the other.
        Assert.True((bool)Come("78", CodeFor("78"), Hashed("lamp"))["ok"]!);
        Assert.Equal((true, false), (Enter("78", "lamp") != "", Enter("78", "mine") != ""));
        Assert.Equal("pass", (string?)Ask("78", "main.index", ++_asked, ("token", pass))["reason"]);
        Assert.True((bool)Come("78", CodeFor("78"))["ok"]!);
        Assert.NotEqual("", Enter("78", "lamp"));

        SignUp("79", "lamp", "79");
        Assert.True((bool)Come("79", CodeFor("79"), "lamp")["ok"]!);
        Assert.True((bool)Come("79", CodeFor("79"))["ok"]!);
        Assert.NotEqual("", Enter("79", "lamp"));
    }

    /// <param name="stranger">The address of each try, with its number: an IPv6 caller has a whole network, or many.</param>
    [Theory]
    [InlineData("203.0.113.9")]
    [InlineData("2001:db8:1:2:{0:x}::9")]
    [InlineData("2001:db8:1:{0:x}::9")]
    public void Many_tries_end_those_of_a_stranger_and_of_nobody_else(string stranger)
    {
        var tries = 0;
        string Next() => string.Format(stranger, ++tries);
        SignUp("Tam", "lamp", "77");
        var code = CodeFor("77");
        CodeFor("77", Next());
        Assert.Equal("code", (string?)Come("Tam", code, from: Next())["reason"]);
        while ((string?)Post("/login_account/", [new("username", "Nobody"), new("password", "guess")], Next())["reason"] != "wait")
            Assert.InRange(tries, 1, 300);
        Assert.Equal("wait", (string?)Come("Tam", "00000000", from: Next())["reason"]);
        Assert.True((bool)Come("Tam", code, Hashed("lamp"))["ok"]!);
        Assert.NotEqual("", Enter("Tam", "lamp"));
    }

    /// <summary>Phrases are slow to hash on purpose, so one processor at least has to be free of them.</summary>
    [Fact]
    public void Sign_ins_wait_for_a_turn_and_delay_no_other_request()
    {
        var pass = Enter("Hazel", "lamp");
        var next = new Thread(() => Enter("Hazel", "lamp"));
        using (GameServer.Hashing.AttemptAcquire(Math.Max(1, Environment.ProcessorCount - 1)))
        {
            next.Start();
            Assert.True((bool)Ask("Hazel", "main.index", 1, ("token", pass))["ok"]!);
            Assert.False(next.Join(1000));
        }
        next.Join();
    }

    /// <summary>The game gives up after three seconds, and asks anew. In a rush, answers in the order of arrival would all be too late.</summary>
    [Fact]
    public void In_a_rush_the_latest_get_in_first_and_who_gives_up_has_not_tried()
    {
        SignUp("Tam", "lamp");
        var free = (int)GameServer.Hashing.GetStatistics()!.CurrentAvailablePermits;
        using var others = GameServer.Hashing.AttemptAcquire(free - 1);
        var early = new Thread(() => Enter("Hazel", "lamp"));
        var late = new Thread(() => Enter("Tam", "lamp"));
        using (GameServer.Hashing.AttemptAcquire())
        {
            for (var tries = 0; tries < 250; tries++)
            {
                using var stop = new CancellationTokenSource();
                using var form = new FormUrlEncodedContent([new("username", "Hazel"), new("password", "guess")]);
                var answer = _client.PostAsync(_server.Urls.First() + "/login_account/", form, stop.Token);
                AssertWaiting(1);
                stop.Cancel();
                Assert.ThrowsAny<AggregateException>(answer.Wait);
                AssertWaiting(0);
            }
            early.Start();
            AssertWaiting(1);
            late.Start();
            AssertWaiting(2);
        }
        early.Join();
        late.Join();
        Assert.Equal(["Hazel", "Tam", "Tam", "Hazel"], Database.Read($"SELECT name FROM passes ORDER BY number", static row => row.GetString(0)));

        static void AssertWaiting(int count) => Assert.True(SpinWait.SpinUntil(() => GameServer.Hashing.GetStatistics()!.CurrentQueuedCount == count, 10_000));
    }

    /// <summary>A newcomer's game asks first whether the name is known.</summary>
    [Fact]
    public void A_school_with_one_address_gets_in() =>
        Assert.Equal(99, Enumerable.Range(0, 99).AsParallel().Count(pupil => Enter($"Pupil {pupil}", "lamp") == "" && (bool)SignUp($"Pupil {pupil}", "lamp")["ok"]!));

    [Fact]
    public void A_taken_port_is_named_without_a_stack_trace()
    {
        using var second = GameServer.Build(ServerSettings.Parse(["--port", $"{new Uri(_server.Urls.First()).Port}", "--data", Path.Combine(Home, "second")]));
        second.Services.GetRequiredService<ILoggerFactory>().AddProvider(_operator);
        Assert.Throws<IOException>(second.Start);
        Assert.Empty(_operator.Read);
    }

    [Fact]
    public void What_does_not_exist_can_not_be_granted_nor_more_than_the_game_can_hold()
    {
        Board("Hazel", "lamp");
        Arrive();
        Until(() => !HasUnsent(Home));
        Lua("Travel('Login', 'Saltlamp', 'Viaduct', PlayerData.ClearLua)");
        Until(() => Panels.GetCurrentPanelURL() == Title);
        Assert.True((bool)Ask("Hazel", "main.set_property", ++_asked,
            ("attrs", "lv=0,gold=5"), ("roles", "10009999:1,10000101,10000301"), ("items", "7:1,11400004:2"), ("furniture", "81309999,81300027:99999999"), ("levels", "3"), ("chapters", "4"))["ok"]!);
        Board("Hazel", "lamp");
        Arrive();
        Assert.InRange(Convert.ToInt32(Lua("return Home.Owned(81300027)")), 1000, 1100);
        Lua("Panels():Open('UI/Crew/Crew') Panels():Open('UI/Bag/Bag')");
        GameLoop.RunFor(1);
        AssertNothingFailed();
    }
}

using System.Text;
using ServerConnect;
using ServerConnect.Protocol;

namespace Game.Tests.net;

/// <summary>Requests to the game server, from the form to the message that the player gets when there is no answer.</summary>
public sealed class ServerTests : StartedGameTest
{
    private readonly WebServer _server = new();

    private static ServerConnectManager Connection => Partner.Manager<ServerConnectManager>();

    private static ProtocolFactory Protocols => (ProtocolFactory)CBus.Instance.GetFactory("ProtocolFactory", false, false)!;

    public ServerTests()
    {
        var address = new Uri(_server.Address);
        GameSetting.Instance.serverAdress = "http://127.0.0.1";
        GameSetting.Instance.serverPort = GameSetting.Instance.serverLoginPort = address.Port.ToString();
    }

    public override void Dispose()
    {
        _server.Dispose();
        base.Dispose();
    }

    private static bool IsShown(string panel) => Panels.GetPanel(panel) is { Owner.Active: true };

    private void Until(Func<bool> condition)
    {
        for (var tries = 0; tries < 1000 && !condition(); tries++)
        {
            Thread.Sleep(2);
            GameLoop.RunFor(0.05);
        }
        Assert.True(condition(), string.Join('\n', [.. _server.Requests, .. Logged]));
    }

    [Fact]
    public void Scripts_ask_the_server_and_hear_its_answer()
    {
        _server.Files["api/"] = "{\"ok\":1}"u8.ToArray();
        Lua("PlayerData.serverTimeOffset = 0");
        Lua("CS.CBus.Instance:GetManager('ServerConnectManager'):Add({ pid = '7', platform = 'oc', methodName = 'main.index', params = { b = 2, a = 'x' }, cb = function(text) heard = text end }, false)");
        Until(() => CBus.Instance.luaEnv!.Get<string>("heard") is not null);
        Assert.Equal("{\"ok\":1}", CBus.Instance.luaEnv!.Get<string>("heard"));
        GameLoop.RunFor(0.5);
        Assert.False(IsShown("UI/Common/NetMask"));
        Assert.Empty(Protocols.Products);
        Lua("CS.CBus.Instance:GetManager('ServerConnectManager'):Add({ pid = '7', platform = 'oc', methodName = 'main.save', params = {} }, false)");
        Connection.ClearAllProtocol();
        GameLoop.RunFor(0.5);
        Assert.Empty(Protocols.Products);
        // What waits when the player leaves isn't sent for the next one.
        Connection.Add(Protocols.CreateProtocol(ProtocolType.Info), false);
        Connection.ClearAllProtocol();
        GameLoop.RunFor(0.5);
        Assert.Single(_server.Requests);
        AssertNothingFailed();
    }

    [Fact]
    public void An_answer_that_cant_be_used_lets_the_next_request_go()
    {
        // A patch keeps the game going.
        CBus.Instance.errored = true;
        _server.Files["info/"] = "{}"u8.ToArray();
        var heard = 0;
        foreach (var fails in new[] { true, false })
        {
            var protocol = Protocols.CreateProtocol(ProtocolType.Info);
            protocol.SetCallback(_ => heard += fails ? throw new InvalidOperationException("lost") : 1);
            Connection.Add(protocol, false);
        }
        Until(() => heard == 1);
        GameLoop.RunFor(0.5);
        Assert.False(IsShown("UI/Common/NetMask"));
    }

    [Fact]
    public void After_three_attempts_the_player_is_asked()
    {
        string? heard = null;
        var login = (ServerConnect.Protocol.Login)Protocols.CreateProtocol(ProtocolType.Login);
        login.SetCallback(text => heard = text);
        // An empty answer is none.
        _server.Files["login_account/"] = [];
        Connection.Add(login, false);
        // Short waits show nothing.
        GameLoop.RunFor(0.3);
        Assert.Equal((true, false), (IsShown("UI/Common/NetMask"), IsShown("UI/Common/Waiting")));
        Until(() => IsShown("UI/Common/Prompt"));
        Assert.Equal(3, _server.Requests.Count(path => path == "login_account/"));
        Assert.Null(heard);
        _server.Files["login_account/"] = "welcome"u8.ToArray();
        Lua("CS.CBus.Instance:GetManager('ServerConnectManager'):Reconnect()");
        Until(() => heard is not null);
        Assert.Equal("welcome", heard);
        // The question is still open, but there is nothing left to repeat.
        Panels.GetPanel("UI/Common/Prompt")!.Owner.Find("Group_Paper/Btn_Yes")!.Get<Button>()!.Click();
        GameLoop.RunFor(1);
        _server.Files["info/"] = "{}"u8.ToArray();
        var later = Protocols.CreateProtocol(ProtocolType.Info);
        later.SetCallback(text => heard = text);
        Connection.Add(later, false);
        Until(() => heard == "{}");
        Assert.Equal(4, _server.Requests.Count(path => path == "login_account/"));
    }

    [Fact]
    public void Discarded_requests_leave_the_screen_free()
    {
        Connection.Add(Protocols.CreateProtocol(ProtocolType.Info), false);
        Until(() => IsShown("UI/Common/Prompt"));
        Connection.ClearAllProtocol();
        Panels.GetPanel("UI/Common/Prompt")!.Owner.Find("Group_Paper/Btn_Yes")!.Get<Button>()!.Click();
        GameLoop.RunFor(1);
        Assert.False(IsShown("UI/Common/NetMask"));
    }

    [Fact]
    public void The_answer_sends_what_had_failed_whatever_came_later()
    {
        var heard = new List<string>();
        void Ask(ProtocolType type)
        {
            var protocol = Protocols.CreateProtocol(type);
            protocol.SetCallback(text => heard.Add(text));
            Connection.Add(protocol, false);
        }
        Ask(ProtocolType.Info);
        Until(() => IsShown("UI/Common/Prompt"));
        _server.Files["login_account/"] = "came later"u8.ToArray();
        Ask(ProtocolType.Login);
        Until(() => heard.Count == 1);
        _server.Files["info/"] = "{}"u8.ToArray();
        Panels.GetPanel("UI/Common/Prompt")!.Owner.Find("Group_Paper/Btn_Yes")!.Get<Button>()!.Click();
        Until(() => heard.Count == 2);
        Assert.Equal(["came later", "{}"], heard);
        // The next answer sends only what has failed since.
        Until(() => !IsShown("UI/Common/Prompt"));
        _server.Files.Remove("login_account/");
        Ask(ProtocolType.Login);
        Until(() => IsShown("UI/Common/Prompt"));
        _server.Files["login_account/"] = "again"u8.ToArray();
        Panels.GetPanel("UI/Common/Prompt")!.Owner.Find("Group_Paper/Btn_Yes")!.Get<Button>()!.Click();
        Until(() => heard.Contains("again"));
        GameLoop.RunFor(1);
        Assert.Equal(["came later", "{}", "again"], heard);
    }

    [Fact]
    public void Requests_are_signed_over_all_of_their_values()
    {
        (ServerUtil.argSalt, ServerUtil.sigSalt) = ("0123456789abcdef", "fedcba9876543210");
        var api = (Api)Protocols.CreateProtocol(ProtocolType.Api);
        api.AddParam("roleId", 5);
        // This machine's clock is ahead of the server's.
        Lua("PlayerData.serverTimeOffset = 1000");
        (api.pid, api.rty, api.method) = ("7", 1234567890123, "hero.awakening");
        var form = api.GetData().ToList();
        Assert.Equal(["arg", "method", "pid", "platform", "roleId", "rty", "sig", "subarea", "timestamp", "version"], form.Select(field => field.Key));
        var values = form.ToDictionary();
        Assert.InRange(long.Parse(values["timestamp"]), TimeTool.UnixTimeStamp() - 1010, TimeTool.UnixTimeStamp() - 1000);
        Assert.Equal(("1234567890123", 10, 32), (values["rty"], values["arg"].Length, values["sig"].Length));
        Assert.Equal(values["sig"], HashTool.CreateMD5(string.Join('&', form.Where(field => field.Key != "sig").Select(field => $"{field.Key}={field.Value}")) + ServerUtil.sigSalt).ToLowerInvariant());
        api.AddParam("flag", true);
        Assert.Throws<ArgumentException>(() => api.GetData());
    }

    [Theory]
    [InlineData(ProtocolType.Login, ":2/login_account/", "username=a&password=900150983cd24fb0d6963f7d28e17f72")]
    [InlineData(ProtocolType.PhoneLogin, ":1/account_login/", "username=a&code=")]
    [InlineData(ProtocolType.GetSecurityCode, ":1/get_phone_security_code/", "phone_number=a")]
    public void Accounts_send_what_the_server_needs_and_no_more(ProtocolType type, string address, string expected)
    {
        (GameSetting.Instance.serverPort, GameSetting.Instance.serverLoginPort) = ("1", "2");
        var protocol = Protocols.CreateProtocol(type);
        switch (protocol)
        {
            case ServerConnect.Protocol.Login login: (login.username, login.password) = ("a", "abc"); break;
            case PhoneLogin phone: phone.username = "a"; break;
            case GetSecurityCode code: code.phone_number = "a"; break;
        }
        Assert.EndsWith(address, protocol.url);
        Assert.Equal(expected, string.Join('&', protocol.GetData()!.Select(field => $"{field.Key}={field.Value}")));
        // Reports of failures repeat the form, without passes and phrases.
        Assert.EndsWith("=", ServerConnectManager.FormOf(WebRequest.Post(_server.Address, [.. protocol.GetData()!, new("token", "secret")])));
        Assert.DoesNotContain("900150983cd24fb0d6963f7d28e17f72", ServerConnectManager.FormOf(WebRequest.Post(_server.Address, protocol.GetData()!)));
        if (protocol is not PhoneLogin withPhrase)
            return;
        withPhrase.password = "abc";
        Assert.Contains(new("password", "900150983cd24fb0d6963f7d28e17f72"), withPhrase.GetData());
    }

    [Theory]
    [InlineData("getUserInfo", 10010, "{\"username\":\"Hazel\",\"avatar\":\"a\"}", "OnGetUserInfoCallbackSuccess  username: Hazel lastLoginTime:  avatar: a s_avatar:")]
    [InlineData("logout", 7, "gone", "OnLogoutCallbackError  code: 7 message: +gone")]
    [InlineData("sdkType", 7, "B", "OnSdkTypeCallback  sdkType: B")]
    [InlineData("login", 10010, "{\"username\":\"Hazel\",\"uid\":\"7\",\"access_token\":\"key\"}", "OnLoginCallbackSuccess  uid: 7 username: Hazel")]
    [InlineData("AccountInvalid", 7, "", null)]
    [InlineData("unheard of", 10010, "", null)]
    public void Shops_answers_are_shown_but_no_keys(string type, int code, string data, string? note)
    {
        string? shown = null;
        ChannelSdkInterface.Center = (_, texts) => shown = (string)texts[0];
        new SceneObject("shop").Add<ChannelCallbackListener>().OnChannelSdkCallback(
            JsonMapper.ToJson(new Dictionary<string, object> { ["callbackType"] = type, ["code"] = code, ["data"] = data }));
        ChannelSdkInterface.Center = null;
        GameLoop.RunFor(Clock.Step);
        Assert.Equal(note, shown);
        Assert.Contains(Logged, line => line.Contains(type));
        Assert.DoesNotContain(Logged, line => line.Contains("key"));
    }

    [Fact]
    public void Developers_call_the_shops_program_once_it_has_begun()
    {
        var called = new List<string>();
        ChannelSdkInterface.Center = (name, _) => called.Add(name);
        DemoChannelA.isInit = false;
        ExternTarnConsole.Make().Execute("showChannel");
        SceneObject[] Buttons()
        {
            GameLoop.RunFor(0.1);
            return [.. World.Find("DemoChannelA/Buttons")!.Children];
        }
        Assert.Single(Buttons())!.Get<Button>()!.Click();
        GameLoop.RunFor(0.1);
        World.FindFirst<ChannelCallbackListener>()!.OnChannelSdkCallback("{\"callbackType\":\"init\",\"code\":10010,\"data\":\"\"}");
        foreach (var button in Buttons())
            button.Get<Button>()!.Click();
        GameLoop.RunFor(0.1);
        ChannelSdkInterface.Center = null;
        DemoChannelA.isInit = false;
        Assert.Equal((19, "init", "accountUnregister"), (called.Count, called[0], called[^1]));
    }

    [Fact]
    public void Shops_answers_reach_the_script_that_waits()
    {
        Lua("CS.GameSdkLuaface.Login(function(text) user = text end)");
        new SceneObject("shop").Add<ChannelCallbackListener>().OnChannelSdkCallback(
            "{\"callbackType\":\"login\",\"code\":10010,\"data\":\"{\\\"uid\\\":\\\"12\\\",\\\"username\\\":\\\"Wren\\\",\\\"access_token\\\":\\\"secret\\\"}\"}");
        Assert.Contains("\"Wren\"", CBus.Instance.luaEnv!.Get<string>("user"));
        Assert.DoesNotContain(Logged, line => line.Contains("secret"));
    }
}

using LiteNetLib;
using LiteNetLib.Utils;

namespace Game.Tests.tools;

/// <summary>How the developer console interprets its input.</summary>
public class ConsoleTests : GameTest
{
    private readonly TarnConsole _console;

    public ConsoleTests()
    {
        ComponentTypes.Register(typeof(Entrance).Assembly);
        _console = ExternTarnConsole.Make();
        GameLoop.RunFor(0.1);
    }

    public override void Dispose()
    {
        ZNConsoleBase.curStatus = ConsoleStatus.Close;
        ExternTarnConsole.ClearCommandDic();
        base.Dispose();
    }

    private void Run(params string[] lines)
    {
        foreach (var line in lines)
            _console.Execute(line);
    }

    [Fact]
    public void Texts_in_quotes_are_one_word()
    {
        Run("set $s \"a b\"", "set $t \"\"");
        Assert.Equal(("a b", ""), (_console.localObjDic["$s"], _console.localObjDic["$t"]));
        Run("set \"$s\" \"c d\"");
        Assert.Equal("c d", _console.localObjDic["$s"]);
        Run("set $s \"a b");
        Assert.Equal(("c d", true), (_console.localObjDic["$s"], _console.Failure is FormatException));
        Run("set $s 5");
        Assert.Null(_console.Failure);
    }

    [Fact]
    public void Game_can_be_walked_and_changed_by_name()
    {
        Run("cd GameSetting.Instance");
        Assert.Same(GameSetting.Instance, _console.selected);
        Assert.Equal("[class GameSetting].Instance", _console.selectedName);
        Run("sgv currentVisualFPSTimeScale 2f", "cd currentVisualFPSTimeScale", "set $scale");
        Assert.Equal(2f, Assert.IsType<float>(_console.localObjDic["$scale"]));
        Assert.Equal(2f, GameSetting.Instance.currentVisualFPSTimeScale);
        Run("cd..", "cgf ToString");
        Assert.Equal(GameSetting.Instance.ToString(), _console.reg);
        Run("cd/", "cd..");
        Assert.Equal((null, "", 0), (_console.selected, _console.selectedName, _console.selectStackPtr));
        var store = new Store(new());
        _console.localObjDic["$store"] = store;
        Run("get $store", "cd ca");
        Assert.Same(store.ca, _console.selected);
    }

    [Fact]
    public void Elements_are_selected_by_their_index()
    {
        _console.localObjDic["$list"] = new List<string> { "ink", "lamp" };
        Run("get $list", "ary 1");
        Assert.Equal("lamp", _console.selected);
        Run("cd..", "ary 2");
        Assert.EndsWith("error:输入的参数超出迭代器大小", _console.codeList[^1]);
        Assert.IsType<List<string>>(_console.selected);
    }

    [Fact]
    public void Earlier_lines_come_back()
    {
        foreach (var line in new[] { "set $a 5", "set $a 6" })
            Run(_console.strInput = line);
        Run("lc");
        Assert.Equal("set $a 6", _console.strInput);
        Run("lc", "lc");
        Assert.Equal("set $a 5", _console.strInput);
        Run("nc", "nc", "nc");
        Assert.Equal("", _console.strInput);
        Assert.Equal(2, _console.commadList.Count);
    }

    [Theory]
    [InlineData("frameRate x", "目标帧频请填写int型")]
    [InlineData("frameRate", "修改帧频需要填入目标帧频")]
    [InlineData("link 127.0.0.1:abc", "error:ip格式不规范，不是数字，例如：127.0.0.1:6688")]
    [InlineData("brew tea", "控制台未注册此命令：brew")]
    [InlineData("cgf Sing", "error : 当前变量不能为null")]
    public void Mistakes_are_explained(string line, string answer)
    {
        Run(line);
        Assert.EndsWith(":" + answer, _console.codeList[^1]);
        Assert.False(_console._is_start);
    }

    [Fact]
    public void A_failure_is_told_in_its_own_words()
    {
        Run("cd CBus.Instance", "cgf GetManager Nobody");
        Assert.EndsWith("未注册的管理器：Nobody", _console.codeList[^1]);
    }

    [Theory]
    [InlineData("lua ; x = 3;return x * 2")]
    [InlineData("lua local x = 3|return x * 2")]
    [InlineData("gs $a = 4|add $a 2|ret")]
    [InlineData("gs ; main:;$a = 4;add $a 2;ret")]
    public void Scripts_of_several_lines_run(string line)
    {
        Run(line);
        Assert.Equal("6", (_console.reg is object?[] results ? results[0] : _console.reg)?.ToString());
    }

    [Fact]
    public void Commands_of_others_reach_an_open_console()
    {
        var heard = "";
        ExternTarnConsole.Add("Whistle", "whistle", words => heard = words.Dequeue());
        ExternTarnConsole.Show();
        Run("whistle twice");
        Assert.Equal(("twice", "twice", ConsoleStatus.Lite), (heard, _console.reg, ZNConsoleBase.curStatus));
        Assert.Same(_console, ExternTarnConsole.Make());
    }

    [Fact]
    public void History_keeps_what_can_be_searched_and_no_more()
    {
        for (var line = 0; line < 10100; line++)
            _console.Log($"line {line}", LogType.Log, false);
        Assert.Equal(10000, _console.codeList.Count);
        Assert.EndsWith("line 100", _console.codeList[0]);
        Assert.StartsWith("\r\n        line 100\r\n", _console.output.ToString());
    }

    [Fact]
    public void The_console_opens_again_after_an_update_has_unloaded_its_pictures()
    {
        ExternTarnConsole.Show();
        GameLoop.RunFor(0.1);
        foreach (var pictures in Bundle.All.Where(bundle => !bundle.Name.Contains("originpack")).ToArray())
            pictures.Unload();
        GameLoop.RunFor(0.1);
        var view = World.FindFirst<ConsoleView>()!;
        GameLoop.RunFor(0.1);
        Assert.Same(view, World.FindFirst<ConsoleView>());
        Assert.True(view.IsWhole);
    }

    [Fact]
    public void Another_machine_can_send_commands_and_hears_of_errors()
    {
        var heard = new List<string>();
        NetPeer? game = null;
        var listener = new EventBasedNetListener();
        listener.ConnectionRequestEvent += request => request.AcceptIfKey("console");
        listener.PeerConnectedEvent += peer => game = peer;
        listener.NetworkReceiveEvent += (_, message, _, _) => heard.Add($"{message.GetInt()} {message.GetString()}");
        var other = new NetManager(listener);
        Assert.True(other.Start(0));
        void Until(Func<bool> isDone)
        {
            for (var tries = 0; tries < 500 && !isDone(); tries++)
            {
                other.PollEvents();
                GameLoop.RunFor(0.02);
                Thread.Sleep(5);
            }
            Assert.True(isDone());
        }
        void Send(string line)
        {
            var message = new NetDataWriter();
            message.Put(101);
            message.Put(line);
            game!.Send(message, DeliveryMethod.ReliableOrdered);
        }
        try
        {
            // The second link replaces the first.
            for (var links = 0; links < 2; links++)
            {
                game = null;
                Run($"link 127.0.0.1:{other.LocalPort}");
                Until(() => game is not null && ClientNetwork.GetInstance().GetNetState() == NetStatus.connected);
            }
            foreach (byte[] rubbish in new byte[][] { [1, 2, 3], [101, 0, 0, 0], [101, 0, 0, 0, 50, 0, 65], [101, 0, 0, 0, 4, 0, 255, 254, 253] })
                game!.Send(rubbish, DeliveryMethod.ReliableOrdered);
            Send("set $a 7");
            Send("brew");
            Until(() => heard.Count > 0);
            Assert.Equal(7, _console.localObjDic["$a"]);
            Assert.Equal(["101 控制台未注册此命令：brew"], heard);
            Send("cls");
            Until(() => _console.codeList.Count == 0);
            Assert.DoesNotContain(Logged, static line => line.StartsWith("Exception"));
        }
        finally
        {
            Run("link over");
            other.Stop();
        }
    }
}

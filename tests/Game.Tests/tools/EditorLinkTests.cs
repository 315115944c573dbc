using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;
using System.Text.Json;
using System.Text.RegularExpressions;
using as3;
using as3.flash.utils;
using as3.loomMVC.net;
using Game.Tests.battle;
using Array = as3.Array;

namespace Game.Tests.tools;

public sealed class EditorLinkTests : CardTest
{
    private readonly Q3AirManagerForSimulator _link = new();
    private readonly List<AS3DynamicObject> _received = [];
    private PackedSocketPair? _editor;

    public override void Dispose()
    {
        _editor?.destroy();
        _link.Destroy();
        base.Dispose();
    }

    private static int FreePort()
    {
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        return ((IPEndPoint)listener.LocalEndpoint).Port;
    }

    private void Connect()
    {
        CBus.Instance.RegManager(nameof(Q3AirManagerForSimulator), _link, Enum_System.OperationType.None);
        var (theirs, ours) = (FreePort(), FreePort());
        _editor = new("127.0.0.1", theirs, null, 0, null, new ActionClosure2<AS3DynamicObject, int>(null, Receive));
        _link.Connect($"127.0.0.1:{theirs}", $"127.0.0.1:{ours}");
        Greet();
    }

    private void Greet()
    {
        Until(() => _editor!.connected && _link.IsConnected && _link.a2uCommandProxy!.commandLength > 0);
        _link.FlushA2UBuffers();
    }

    private static void Until(Func<bool> isDone) => Assert.True(SpinWait.SpinUntil(isDone, 5000));

    private void Send(string command, params object?[] data)
    {
        var items = new Array();
        foreach (var item in data)
            items.push(item);
        _editor!.sendObject(new AS3DynamicObject { ["cmd"] = command, ["data"] = items, ["session"] = 7 });
        Until(() => _link.a2uCommandProxy!.commandLength > 0);
        _link.FlushA2UBuffers();
    }

    private void Receive(AS3DynamicObject message, int length)
    {
        lock (_received)
            _received.Add(message);
    }

    private AS3DynamicObject Answer(int index)
    {
        Until(() => { lock (_received) return _received.Count > index; });
        return _received[index];
    }

    [Fact]
    public void The_editor_writes_and_fetches_files_of_the_games_folder_only()
    {
        BeginCards();
        Connect();
        var block = new byte[SimulatorA2UCommandProxy.UPLOAD_LIMIT];
        Send("PushFileBlock", new ByteArray(block, "littleEndian") { position = 0 });
        Send("FlushFile", "notes/lamp.txt", new ByteArray([1], "littleEndian") { position = 0 });
        Assert.Equal(block.Length + 1, new FileInfo(Path.Combine(Home, "notes", "lamp.txt")).Length);

        Send("RequestSendFile", true, "notes");
        Step(12);
        Assert.Equal(["PushFileBlock", "FlushFile", ""], new[] { 0, 1, 2 }.Select(index => (string)Answer(index)["cmd"]!));
        Assert.Equal(("notes/lamp.txt", 7), ((string)((Array)Answer(1)["data"]!)[0]!, (int)Answer(2)["session"]!));

        // A second request replaces the first one, so there is one end.
        Send("RequestSendFile", true, "notes");
        Send("RequestSendFile", true, "notes");
        Step(20);
        Send("LsAppStorage", false, "notes");
        Assert.Equal(("传输文件完毕", "LS"), (((Array)Answer(6)["data"]!)[0], ((Array)Answer(7)["data"]!)[1]));

        Send("PushFileBlock", new ByteArray([1], "littleEndian") { position = 0 });
        Assert.Throws<UnauthorizedAccessException>(() => Send("FlushFile", "../lamp.txt"));
        Send("FlushFile", "notes/wick.txt", new ByteArray([2], "littleEndian") { position = 0 });
        Assert.Equal([2], File.ReadAllBytes(Path.Combine(Home, "notes", "wick.txt")));
        Assert.Throws<InvalidOperationException>(() => Send("Sing"));
    }

    [Fact]
    public void Editor_that_connects_again_begins_anew()
    {
        BeginCards();
        Connect();
        File.WriteAllBytes(Path.Combine(Home, "map.bin"), new byte[3 * SimulatorA2UCommandProxy.UPLOAD_LIMIT]);
        Send("RequestSendFile", false, "map.bin");
        Send("PushFileBlock", new ByteArray([1], "littleEndian") { position = 0 });
        _editor!.socket!.close();
        Until(() => !_link.IsConnected);

        _editor.destroy();
        // Messages to the last connection may still arrive.
        var answers = new ConcurrentQueue<AS3DynamicObject>();
        _editor = new("127.0.0.1", 0, "127.0.0.1", _link.pair!.serverSocket.port, null, new ActionClosure2<AS3DynamicObject, int>(null, (answer, _) => answers.Enqueue(answer)));
        Greet();
        Step(20);
        Send("FlushFile", "notes/wick.txt", new ByteArray([2], "littleEndian") { position = 0 });
        Assert.Equal([2], File.ReadAllBytes(Path.Combine(Home, "notes", "wick.txt")));
        Send("LsAppStorage", false, "notes");
        Until(() => !answers.IsEmpty);
        Assert.Equal("LS", ((Array)answers.First()["data"]!)[1]);
    }

    [Fact]
    public void What_the_editor_writes_counts_from_then_on()
    {
        BeginCards();
        Connect();
        const int id = Lasting + 7000;
        var buffs = Partner.Factory<BuffFactory>();
        var place = buffs.GetFactoryData().dataDic[Lasting]!;
        var written = place.Text[place.Start..place.End];
        var row = Regex.Replace(written[..(written.LastIndexOf('>') + 1)], " id='\\d+' idCN='\\w+'", $" id='{id}' idCN='Draught'");
        Send("ReloadProduction", FactoryName.BuffFactory, id, row);
        buffs.ClearCADicCache();
        Assert.Equal((id, "Draught"), (buffs.GetCA("Draught", false)!.id, buffs.GetCA(id, false)!.idCN));
        Send("ReloadProduction", FactoryName.BuffFactory, id, row.Replace("Draught", "Gust"));
        Assert.Null(buffs.GetCA("Draught", false));
        Assert.Equal("Gust", buffs.GetCA(id, true)!.idCN);
    }

    [Fact]
    public void Reloading_everything_works_in_a_battle_and_misses_a_lost_file()
    {
        BeginCards();
        Connect();
        Send("ReloadAll");
        Step(1);
        var record = Partner.Factory<BuffFactory>().GetCA(Hit, false)!;
        Assert.Equal("hit", record.idCN);
        // What already uses the record sees its changes.
        Assert.Same(record, Partner.Factory<BuffFactory>().GetCA(Hit, true));
        File.Delete(Path.Combine(Home, "Patch", "Config", "BuffFactory.xml"));
        Assert.Contains("BuffFactory", Assert.Throws<InvalidDataException>(() => Send("ReloadAll")).Message);
    }

    [Fact]
    public void Every_frame_of_a_battle_can_be_watched()
    {
        BeginCards();
        var foe = Place(5, Enum_Unit.Side.Team2);
        Give(foe, "Mark");
        Battle.currentPlayerTeamData!.AddCost(15000, true, false);
        var state = new BattleFrameState();
        var first = Read(state);
        Assert.Equal(Battle.currentPlayerTeamData.Cost_SN, first.GetProperty("cost_SN").GetInt64());
        Assert.Equal((3, LevelId, "Fight"), (first.GetProperty("unitsCount").GetInt32(), first.GetProperty("levelId").GetInt32(), first.GetProperty("battleState").GetString()));
        var seen = first.GetProperty("units")[2];
        Assert.Equal((2, 0, foe.sid), (seen.GetProperty("side").GetInt32(), seen.GetProperty("index").GetInt32(), seen.GetProperty("sid").GetInt32()));
        Assert.Equal(Lasting, seen.GetProperty("softBuffList")[0].GetProperty("caid").GetInt32());
        Assert.Equal(Cards.deck.count, first.GetProperty("cards").GetProperty("deckCards").GetArrayLength());
        var entries = History(first, 2);
        Assert.Equal((true, 0), (entries > 0, History(Read(state), 2)));
        // The foe gets another slot.
        Place(0);
        Assert.Equal(entries, History(Read(state), 3));
    }

    private static int History(JsonElement frame, int slot) => frame.GetProperty("units")[slot].GetProperty("buffHistory").GetProperty("data").GetArrayLength();

    private static JsonElement Read(BattleFrameState state) => JsonDocument.Parse(state.Write().ToArray()).RootElement;
}

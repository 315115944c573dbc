using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Game.Tests.battle;

public sealed class LockstepTests : BattleTest
{
    [Fact]
    public void What_the_relay_says_is_done_by_both_sides()
    {
        WriteLevel("竞技场", delays: [0]);
        Begin();
        var link = new LockStepManager();
        link.StartBattle();
        link.OperationHandler("9#300#False#-1#-1#0#False#4#-1#0");
        link.OperationHandler("nonsense");
        link.OperationHandler("9#300#False#2#-1#0#False#-1#-1#0");
        Assert.Contains(Logged, line => line.StartsWith("Error: LockStepManager::"));
        Battle.GetTeamData(1)!.Update(0);
        Battle.GetTeamData(2)!.Update(0);
        Assert.Equal([(2, -1), (-1, 4)], Replays.replay.operationLogList.Select(log => (log.getTeamCardIndex, log.getTeamCardIndexTeam2)));
    }

    [Fact]
    public async Task The_line_carries_text_both_ways_and_closes()
    {
        using var relay = new TcpListener(IPAddress.Loopback, 0);
        relay.Start();
        var client = new Client { port = ((IPEndPoint)relay.LocalEndpoint).Port };
        var heard = new TaskCompletionSource<string>();
        client.SetReceiveCallBack(heard.SetResult);
        client.Connect();
        using var other = await relay.AcceptSocketAsync();
        client.Send("300#1#False#-1#3#50000");
        var buffer = new byte[100];
        Assert.Equal("300#1#False#-1#3#50000", Encoding.UTF8.GetString(buffer, 0, await other.ReceiveAsync(buffer)));
        await other.SendAsync(Encoding.UTF8.GetBytes("hello"));
        Assert.Equal("hello", await heard.Task.WaitAsync(TimeSpan.FromSeconds(10)));
        client.Disconnnect();
        Assert.Equal(0, await other.ReceiveAsync(buffer));
        relay.Stop();
        Assert.Throws<SocketException>(client.Connect);
    }
}

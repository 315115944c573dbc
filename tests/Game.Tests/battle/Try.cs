namespace Game.Tests.battle;
public sealed class TryTests : BattleTest
{
    [Fact]
    public void Try()
    {
        var crew = Enumerable.Range(10000001, 5).Select(id => Replay.UnitInfo.Plain(id, 10, 0, 0) with { card1Num = -1, card2Num = -1, card3Num = -1 }).ToArray();
        var all = new List<List<ulong>>();
        for (var run = 0; run < 6; run++)
        {
            var isOver = false; var frames = 0; var states = new List<ulong>();
            Server.Start(Record(20100001, 7, crew), () => isOver = true);
            var w = System.Diagnostics.Stopwatch.StartNew(); var before = GC.GetAllocatedBytesForCurrentThread();
            while (!isOver && frames < 20_000)
            {
                if (run < 3) states.Add(StateHash.Of(Battle));
                Server.Update(); frames++;
                if (run == 0 && frames % 240 == 0) Console.WriteLine($"{frames} {Battle.currentState} f{Battle.GetBattleFrame()} " + string.Join(" ", new[]{1,2}.SelectMany(m => Partner.Manager<UnitManager>().GetUnitList(m)).Select(u => $"{u.ca.idCN}@{u.x_SN/10000.0:0.0}:{u.property.GetValueSN("CurrentHp")/10000}:{u.currentAction?.ca.idCN.Split('/')[^1]}")));
            }
            Console.WriteLine($"RUN {frames} frames in {w.Elapsed.TotalMilliseconds} ms, {(GC.GetAllocatedBytesForCurrentThread() - before)/frames} B/frame over={isOver}");
            if (!isOver) CBus.Instance.Clear();
            if (run < 3) all.Add(states);
        }
        Assert.Equal(all[0], all[1]);
        Assert.Equal(all[0], all[2]);
    }
}

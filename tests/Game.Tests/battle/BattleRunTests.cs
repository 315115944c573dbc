namespace Game.Tests.battle;

/// <summary>Whole battles of the game's own content.</summary>
public sealed class BattleRunTests : BattleTest
{
    private const int OutsideSaltlamp = 20100001;

    private static readonly Replay.UnitInfo[] Crew =
        [.. Enumerable.Range(10000001, 5).Select(id => Replay.UnitInfo.Plain(id, 10, 0, 0) with { card1Num = -1, card2Num = -1, card3Num = -1 })];

    [Fact]
    public void A_stored_battle_runs_to_the_same_end_and_through_the_same_frames()
    {
        var first = Play(Record(OutsideSaltlamp, 7, Crew));
        Assert.Equal(first, Play(Record(OutsideSaltlamp, 7, Crew)));
        Assert.NotEqual(first, Play(Record(OutsideSaltlamp, 8, Crew)));
        Assert.True(Levels.IsGameOver);
    }

    [Fact]
    public void What_was_played_by_hand_repeats_from_its_record()
    {
        Server.Start(Record(OutsideSaltlamp, 7, Crew), null);
        Replays.isReplay = false;
        var seen = Run(() => Levels.IsGameOver, PlayByHand);
        var replay = Replays.replay;
        Assert.True(replay.operationLogList.Count(log => log.cardIndex >= 0) > 10);
        Assert.Contains(replay.operationLogList, log => log.isRefreshCard);
        var record = replay.Write();
        CBus.Instance.Clear();
        Assert.Equal(seen, Play(record));
    }

    [Fact]
    public void A_record_that_cant_be_played_leaves_nothing_behind()
    {
        var good = Record(OutsideSaltlamp, 7, Crew);
        var expected = Play(good);
        Replay.UnitInfo[][] strangers = [[Crew[0], Crew[1] with { id = 10099999 }], [Crew[0], Crew[1] with { equip2Id = 99 }], [Crew[0] with { e1s1Id = 5, equip1Id = 1 }]];
        string[] bad = [.. strangers.Select(crew => Record(OutsideSaltlamp, 7, crew)), Record(20199999, 7, Crew), "####0#7#99999999999#False#0#0#0#False#0"];
        var before = 0L;
        for (var round = 0; round < 40; round++)
        {
            Assert.ThrowsAny<Exception>(() => Server.Start(bad[round % bad.Length], null));
            if (round % 8 == 0)
                Assert.Equal(expected, Play(good));
            if (round == 8)
                before = GC.GetTotalMemory(true);
        }
        Assert.Equal(expected, Play(good));
        Assert.InRange(GC.GetTotalMemory(true) - before, long.MinValue, 1_000_000);
    }

    // Plays every card that can be paid for, and now and then discards the whole hand.
    private static void PlayByHand(int step)
    {
        if (Battle.currentState != BattleControlManager.State.Fight || step % 40 != 0)
            return;
        var team = Battle.GetTeamData(1)!;
        if (step % 1200 == 0)
            team.AddOperation(-1, 0, true, -1);
        for (var node = team.cardSystem.hand.first; node is not null; node = node.next)
            if (node.item!.IsEnoughCost())
            {
                team.AddOperation(node.item.handIndexLogical, Levels.GetFightAreaCenterX_SN(), false, -1);
                return;
            }
    }

    private List<(BattleControlManager.State State, ulong Hash)> Play(string record)
    {
        var isOver = false;
        Server.Start(record, () => isOver = true);
        return Run(() => isOver, null);
    }

    private List<(BattleControlManager.State State, ulong Hash)> Run(Func<bool> isOver, Action<int>? play)
    {
        var frames = new List<(BattleControlManager.State, ulong)>();
        while (!isOver())
        {
            Assert.True(frames.Count < 60 * 60 * 10, "The battle doesn't end.");
            frames.Add((Battle.currentState, StateHash.Of(Battle)));
            play?.Invoke(frames.Count);
            Server.Update();
        }
        return frames;
    }
}

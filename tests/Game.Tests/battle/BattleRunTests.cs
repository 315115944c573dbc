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
        // Scripts that open a wave may take their time. What counts is the fights.
        Assert.Equal(seen.Where(IsFight), Play(record).Where(IsFight));
    }

    private static bool IsFight((BattleControlManager.State State, ulong Hash) frame) => frame.State == BattleControlManager.State.Fight;

    // Whatever can be paid, and now and then the whole hand goes.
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

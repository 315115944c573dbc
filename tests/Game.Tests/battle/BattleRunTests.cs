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
        var first = Play(7);
        Assert.Equal(first, Play(7));
        Assert.NotEqual(first, Play(8));
        Assert.True(Levels.IsGameOver);
    }

    private List<ulong> Play(int seed)
    {
        var states = new List<ulong>();
        var isOver = false;
        Server.Start(Record(OutsideSaltlamp, seed, Crew), () => isOver = true);
        while (!isOver)
        {
            Assert.True(states.Count < 60 * 60 * 10, "The battle doesn't end.");
            states.Add(StateHash.Of(Battle));
            Server.Update();
        }
        return states;
    }
}

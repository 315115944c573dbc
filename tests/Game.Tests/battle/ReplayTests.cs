namespace Game.Tests.battle;

public sealed class ReplayTests : BattleTest
{
    private static readonly Replay.UnitInfo Wren = Replay.UnitInfo.Plain(10000001, 30, 2, 1) with { unitViewId = 11000001, e1s1Id = 5, e1s1NumSN = 30_000_000_000, card1Num = 2 };

    [Fact]
    public void A_record_is_one_line_of_plain_fields()
    {
        var replay = new Replay { randomSeed = 7, levelId = 20100002, playerLv = 30 };
        Assert.Equal("####0#7#20100002#False#30#0#0#False#0", replay.Write());
        var log = Replay.OperationLog.Nothing(120) with { cardIndex = 2, xSN = 50000 };
        replay.operationLogList.Add(log);
        Assert.EndsWith("#1#120#False#-1#2#50000#False#-1#-1#0", replay.Write());
        replay.unitInfoListTeam2.Add(Wren);
        Assert.Equal(13 + 54 + 9, replay.Write().Split('#').Length);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_record_reads_back_as_it_was(bool isPacked)
    {
        var replay = new Replay { version = "1", playerUid = "灯", startDate = "a", endData = "b", randomSeed = -5, levelId = 3, isLevelFinished = true, playerLv = 9, isWin = true };
        replay.unitInfoListTeam1.Add(Wren);
        replay.unitInfoListTeam2.AddRange([Wren with { id = 4 }, Wren with { card3Num = -1 }]);
        replay.operationLogList.AddRange([Replay.OperationLog.Nothing(4) with { isRefreshCardTeam2 = true }, Replay.OperationLog.Nothing(4) with { xSNTeam2 = -1L << 40 }]);
        var text = isPacked ? replay.Serialize() : replay.Write();
        Assert.Equal(!isPacked, text.Contains('#'));
        var read = new Replay();
        read.Deserialize(text);
        Assert.Equal(replay.Write(), read.Write());
        Assert.Equal(30_000_000_000, read.unitInfoListTeam1[0].e1s1NumSN);
    }

    [Fact]
    public void What_isnt_neutral_follows_the_log()
    {
        _ = Server;
        var replay = new Replay { levelId = 20100001 };
        var neutral = replay.Write();
        replay.inputs = new() { BackgroundId = 20000012, Difficulty = 3, Weathers = "50000001,50000002", WeatherRateSN = 5000, SecondWeathers = "", EnemyIds = "1,2" };
        replay.notes.AddRange([new(0, Replay.NoteKind.Wait, 0, 0), new(9, Replay.NoteKind.Order, 20500008, 0), new(9, Replay.NoteKind.Place, -40_000, 7)]);
        Assert.StartsWith(neutral + "#", replay.Write());
        var replays = new ReplayManager();
        replays.SetReplay(replay.Write(), null);
        Assert.Equal((replay.inputs, replay.Write()), (replays.replay.inputs, replays.replay.Write()));
        Assert.Equal((20000012, 3, 5000L, "1,2"), (replays.bgId, replays.difficulty, replays.weatherRateSN, replays.enemy_ids));
        Assert.Equal([50000001, 50000002], replays.weatherList!);
        Assert.Empty(replays.secondWeatherList!);
        // The next battle starts without the record, and a damaged record doesn't replace the present one.
        Assert.Throws<FormatException>(() => replays.SetReplay(neutral + "#1", null));
        Assert.Equal(20000012, replays.bgId);
        replays.SetReplay(neutral, null);
        Assert.Equal((-1, 1, null), (replays.bgId, replays.difficulty, replays.weatherList));
    }

    [Fact]
    public void A_small_text_that_would_fill_the_memory_is_refused()
    {
        var text = new Replay().Compress(new string('0', 40_000_000));
        Assert.True(text.Length < 100_000);
        Assert.Throws<FormatException>(() => new Replay().Deserialize(text));
    }

    [Theory]
    [InlineData("####0#99999999999#20100002#False#30#0#0#False#0")]
    [InlineData("####0#7#20100002#False#30#1#0#False#0")]
    [InlineData("####0#7#20100002#maybe#30#0#0#False#0")]
    [InlineData("####0#seven#20100002#False#30#0#0#False#0")]
    [InlineData("####0#7")]
    [InlineData("no record")]
    [InlineData("bm8gcmVjb3Jk")]
    public void Damaged_records_say_so(string text) => Assert.Throws<FormatException>(() => new Replay().Deserialize(text));

    [Fact]
    public void What_is_done_in_a_battle_comes_back_in_its_frames()
    {
        _ = Server;
        var replays = new ReplayManager { replay = { levelId = 20100001 } };
        replays.AddOperationLogUseCard(5, 3, 20000, 1);
        replays.AddOperationLogUseCard(5, 99, 0, 1);
        replays.AddOperationLogRefreshCards(8, 2);
        replays.AddOperationLogGetTeamCard(9, 4, 1);
        var isPlayed = false;
        replays.SetReplay(replays.replay.Write(), () => isPlayed = true);
        Assert.True(replays.isReplay);
        Assert.False(replays.IsCurrentFrameHasOperation(4));
        Assert.Equal((3, 20000L), (replays.GetNextOL().cardIndex, replays.replay.operationLogList[0].xSN));
        Assert.True(replays.IsCurrentFrameHasOperation(5));
        Assert.Equal(99, replays.GetNextOL().cardIndex);
        Assert.False(replays.IsCurrentFrameHasOperation(5));
        var discard = replays.GetNextOL();
        Assert.Equal((8, false, true), (discard.frame, discard.isRefreshCard, discard.isRefreshCardTeam2));
        Assert.Equal(4, replays.GetNextOL().getTeamCardIndex);
        Assert.False(replays.IsCurrentFrameHasOperation(9));
        // A battle that is played back never changes its own record.
        replays.AddOperationLogRefreshCards(10, 1);
        replays.SetBattleResult(true);
        Assert.Equal((4, false), (replays.replay.operationLogList.Count, replays.replay.isWin));
        replays.AfterReplayOver();
        Assert.True(isPlayed);
    }
}

using State = BattleControlManager.State;

namespace Game.Tests.battle;

public sealed class StateTests : BattleTest
{
    [Fact]
    public void A_wave_waits_its_delay_and_a_victory_lasts_its_time()
    {
        WriteLevel(delays: [3]);
        Begin();
        Rules.victoryDelay = 2;
        StepTo(State.StartFightDelay);
        var frame = Battle.GetBattleFrame();
        Assert.Equal(4, StepTo(State.Fight));
        Assert.Equal(frame + 4, Battle.GetBattleFrame());
        Battle.ChangeState(State.FightEnd);
        Assert.Equal(State.Victory, Battle.currentState);
        var steps = 0;
        for (; !Levels.IsGameOver; steps++)
            OEF.Instance.Update();
        Assert.Equal(3, steps);
        var last = Battle.GetBattleFrame();
        OEF.Instance.Update();
        Assert.Equal(last, Battle.GetBattleFrame());
    }

    [Fact]
    public void Without_a_delay_the_fight_begins_at_once_and_waves_follow_each_other()
    {
        WriteLevel(delays: [0, 0]);
        Begin();
        StepTo(State.Fight);
        Assert.Equal((1, true, "21100900,21100901"), (Levels.currentEnemyWave, Levels.isHaveNextWave(), Levels.currentLevel!.GetWaveIdStr()));
        var energy = GatherEnergy();
        Assert.InRange(energy, 10000, Battle.GetMaxCostSN(1) - 10000);
        Battle.ChangeState(State.FightEnd);
        StepTo(State.Fight);
        Assert.Equal((2, 340000), (Levels.currentEnemyWave, Levels.GetFightAreaCenterX_SN()));
        // Only the first wave brings energy.
        Assert.Equal(energy, GatherEnergy());
        Battle.ChangeState(State.FightEnd);
        Assert.Equal(State.Victory, Battle.currentState);

        static long GatherEnergy()
        {
            for (var steps = 0; steps < 200; steps++)
                OEF.Instance.Update();
            return Battle.GetCurAllCostSN(1);
        }
    }

    [Fact]
    public void Slow_motion_moves_the_battle_in_one_pass_of_six()
    {
        WriteLevel(delays: [0]);
        Begin();
        Battle.CardMouseDown(null);
        Assert.False(Battle.isBulletTime);
        StepTo(State.Fight);
        Battle.CardMouseDown(null);
        Assert.Equal([1, 2, 8, 14], MovingPasses(14));
        Battle.SetBulletTimeActive(false);
        Assert.Equal([6, 7, 8], MovingPasses(8));
        Assert.False(Battle.isBulletTime);
    }

    [Fact]
    public void A_step_of_the_story_is_won_without_a_fight()
    {
        WriteLevel("剧情关", delays: [0]);
        Begin();
        Assert.True(Levels.IsGameOver);
    }

    [Fact]
    public void Holding_out_until_the_time_is_up_wins()
    {
        WriteLevel("无尽关卡", "<timeLimit>20</timeLimit>", 0);
        Begin();
        StepTo(State.Fight);
        Partner.Manager<UnitManager>().CreateUnit(10000001, Enum_Unit.Side.Team1, 0, 0, 0, -1);
        for (var wave = 2; wave < 9; wave++)
        {
            Battle.ChangeState(State.FightEnd);
            StepTo(State.Fight);
            Assert.Equal(wave, Levels.currentEnemyWave);
        }
        while (!Levels.IsGameOver)
            OEF.Instance.Update();
        Assert.Equal((21, true), (Battle.GetBattleFrame(), Replays.replay.isWin));
    }

    [Fact]
    public void Who_always_wins_also_wins_by_leaving()
    {
        WriteLevel(more: "<isAlwaysWin>True</isAlwaysWin>", delays: [0]);
        Begin();
        var results = new List<string>();
        Replays.RegBattleFinishCallback((result, isPrologue) => results.Add(result + isPrologue));
        Levels.GameOver(false, true);
        var text = Assert.Single(results);
        Assert.StartsWith("{\n  \"isWin\": true,\n  \"duration\": 0,", text.ReplaceLineEndings("\n"));
        Assert.Contains("\"enemy_ids\": \"21100900\"", text);
        Assert.Contains("\"GetRoleInfos\": []\n}False", text.ReplaceLineEndings("\n"));
    }

    private static List<int> MovingPasses(int count)
    {
        var passes = new List<int>();
        for (var pass = 1; pass <= count; pass++)
        {
            var frame = Battle.GetBattleFrame();
            OEF.Instance.Update();
            if (Battle.GetBattleFrame() != frame)
                passes.Add(pass);
        }
        return passes;
    }
}

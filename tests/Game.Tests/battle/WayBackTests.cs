using Fights;

namespace Game.Tests.battle;

/// <summary>What is special about the fights of the way back.</summary>
public sealed class WayBackTests : BattleTest
{
    private const int Turntable = 20100101, Pinewatch = 20100102, Flats = 20100103, Lamp = 10000201, Bellman = 10000103;

    private static List<Unit> Crew => Partner.Manager<UnitManager>().GetUnitList((int)Enum_Unit.SelfMask.Team1);

    private static List<Unit> Foes => Partner.Manager<UnitManager>().GetUnitList((int)Enum_Unit.SelfMask.Team2);

    private static List<EnvironmentBase> Zones => Partner.Manager<WeatherManager>().envList;

    private static void Step(int frames)
    {
        for (; frames > 0; frames--)
            OEF.Instance.Update();
    }

    private void Fight(int level)
    {
        _ = Server;
        var guests = Partner.Factory<LevelFactory>().GetCA<LevelCA>(level)!.levelRoleList.Select(static row => row.id.GetCA<LevelRoleCA>()!.Info).ToList();
        var crew = Enumerable.Range(10000001, 4).Except(guests.Select(static guest => guest.id));
        Server.Start(Record(level, 7, [.. crew.Select(static id => Replay.UnitInfo.Plain(id, 17, 0, 0)), .. guests]), null);
        Replays.isReplay = false;
        StepTo(BattleControlManager.State.Fight);
    }

    [Fact]
    public void When_the_lamp_on_the_turntable_goes_out_the_fight_is_lost()
    {
        var result = "";
        Fight(Turntable);
        Replays.RegBattleFinishCallback((text, _) => result = text);
        Crew.Single(static unit => unit.ca.id == Lamp).Dead();
        Step(240);
        Assert.True(Levels.IsGameOver);
        Assert.Contains("\"isWin\": false", result);
    }

    [Fact]
    public void Time_that_runs_out_doesnt_save_a_crew_that_has_just_fallen()
    {
        Fight(Flats);
        Levels.currentLevel!.ca.timeLimit = Battle.GetBattleFrame() + 10;
        foreach (var member in Crew)
            member.Dead();
        Step(240);
        Assert.Equal((true, false), (Levels.IsGameOver, Replays.replay.isWin));
    }

    [Fact]
    public void Every_letter_changes_how_the_last_fight_on_the_bridge_goes()
    {
        const int bridge = 20100105;
        _ = Server;
        var pocket = Partner.Factory<EquipmentFactory>().GetCA<EquipmentCA>("口袋")!.id;
        var plain = Outcome(-1);
        var letters = Partner.Factory<SkillFactory>().GetFactoryData().idCN2IdDic.Where(static pair => pair.Key.StartsWith("信/"));
        Assert.Empty(letters.Where(letter => Outcome(letter.Value) == plain).Select(static letter => letter.Key));

        (int, int, int) Outcome(int letter)
        {
            Server.Start(Record(bridge, 7, [.. Enumerable.Range(10000001, 5).Select(id => Replay.UnitInfo.Plain(id, 17, 0, 0) with { equip1Id = pocket, e1s1Id = letter })]), null);
            Replays.isReplay = false;
            StepTo(BattleControlManager.State.Fight);
            foreach (var unit in Crew.Concat(Foes))
                foreach (var health in new[] { "HpMax", "CurrentHp" })
                    unit.property.SetAttributeBase(1_000_000_000, health, "Number");
            for (var frame = 0; frame < 1800; frame++)
            {
                PlainHand.Act(frame);
                Step(1);
            }
            var result = Battle.GetTeamData(1)!.battleData!.battleResult;
            var outcome = (result.damageTotal, result.getHitTotal, result.healTotal);
            CBus.Instance.Clear();
            return outcome;
        }
    }

    [Fact]
    public void Every_wave_of_Pinewatch_comes_in_some_night()
    {
        _ = Server;
        var levels = Partner.Factory<LevelFactory>();
        var waves = levels.GetCA<LevelRandWaveCA>(Pinewatch)!.randWaveList[0].waveListId.GetCA<WaveListCA>()!.enemyRandWaveList.Select(static row => row.enemyWaveId.id);
        var drawn = new HashSet<int>();
        for (var seed = 0; seed < 100; seed++)
        {
            SafeMath.SetRandomSeed(seed);
            var level = (LevelRandWave)levels.Produce(Pinewatch)!;
            drawn.UnionWith(level.enemyWaveIdList);
            level.Recycle();
        }
        Assert.Equal(waves.Order(), drawn.Order());
    }

    [Fact]
    public void A_rule_of_Pinewatch_helps_all_foes_until_its_bellman_falls()
    {
        Fight(Pinewatch);
        Step(1);
        var rule = Zones[0].ca;
        Assert.True(rule is { isTipTrigger: true, environName.Length: > 0, environDetail.Length: > 0 });
        Step(rule.interval + 2);
        Assert.All(Foes, foe => Assert.NotNull(foe.buffSystem.GetSpecifiedBuff(rule.buffId.id)));
        Assert.All(Crew, member => Assert.Null(member.buffSystem.GetSpecifiedBuff(rule.buffId.id)));
        foreach (var bellman in Foes.FindAll(static foe => foe.ca.id == Bellman))
            bellman.Dead();
        Step(3);
        Assert.Empty(Zones);
    }
}

namespace Game.Tests.battle;

public sealed class TeamTests : BattleTest
{
    private const long One = 10000;

    private readonly List<long> told = [];
    private readonly TeamData team;

    public TeamTests()
    {
        WriteLevel(delays: [0]);
        Begin();
        Partner.Manager<EventManager>().AddListener<long>(Enum_Event.AdjustBattleCost, told.Add);
        team = Battle.GetTeamData(1)!;
        team.SetCostMax(12 * One);
    }

    [Theory]
    [InlineData(3, 10, 3)]
    [InlineData(10, 6, 10)]
    [InlineData(20, 5, 12)]
    [InlineData(0, 1, 0)]
    public void First_energy_comes_one_by_one(int start, int interval, int last)
    {
        team.property.SetAttributeBase(start * One, "StartCost", "Number");
        team.AddStartCost();
        var energy = new List<long>();
        for (var frame = 0; frame < 200; frame++)
        {
            team.Update(0);
            energy.Add(team.Cost_SN / One);
        }
        Assert.Equal((Math.Min(1, start), last), (energy[0], energy[^1]));
        if (start > 1)
            Assert.Equal((1, 2), (energy[interval - 1], energy[interval]));
    }

    [Fact]
    public void A_team_knows_its_jobs_and_whose_fell()
    {
        const int stoker = 77;
        var role = (Player)Partner.Manager<UnitManager>().CreateUnit(10000001, Enum_Unit.Side.Team1, 0, 0, 0, -1);
        team.AddRole(role);
        role.ca.classifyTagList = [new() { tagId = new() { id = stoker } }];
        var fallen = new List<int>();
        Partner.Manager<EventManager>().AddListener<int>(Enum_Event.JobKilled, fallen.Add);
        Assert.Equal((true, false), (team.CheckJob(stoker, false), team.CheckJob(stoker + 1, true)));
        role.Dead();
        role.Dead();
        Assert.Equal((false, true), (team.CheckJob(stoker, false), team.CheckJob(stoker, true)));
        Assert.Equal([stoker], fallen);
    }

    [Fact]
    public void Energy_is_told_and_counted_in_whole_units()
    {
        for (var gain = 0; gain < 5; gain++)
            team.AddCost(4000, false, false);
        Assert.Equal([12000, 20000], told);
        team.AddCost(-5 * One, false, false);
        var result = team.battleData!.battleResult;
        Assert.Equal((0L, 2, 5, 3), (team.Cost_SN, result.energy_get, result.energy_cost, told.Count));
    }

    [Fact]
    public void Energy_may_go_beyond_its_maximum_only_when_told_to()
    {
        team.AddCost(10 * One, false, false);
        team.AddCost(5 * One, true, false);
        team.AddCost(One, false, false);
        Assert.Equal(15 * One, team.Cost_SN);
        team.AddCost(-4 * One, false, false);
        team.AddCost(5 * One, false, false);
        Assert.Equal(12 * One, team.Cost_SN);
    }

    [Fact]
    public void The_discard_button_takes_its_time_and_stored_battles_never_ask()
    {
        team.property.SetAttributeBase(100 * One, "DiscardBtnCooldown", "Number");
        team.AddDiscardInterval(-5000);
        Assert.Equal(1, team.GetDiscardCardPercent());
        team.AddOperation(-1, 0, true, -1);
        team.Update(0);
        Assert.Empty(Replays.replay.operationLogList);
        team.AddDiscardInterval(5000);
        Assert.Equal(0, team.GetDiscardCardPercent());
        team.AddOperation(-1, 0, true, -1);
        team.Update(0);
        Assert.Equal((1, 1f), (Assert.Single(Replays.replay.operationLogList).isRefreshCard ? 1 : 0, team.GetDiscardCardPercent()));
    }

    [Fact]
    public void What_is_for_a_later_frame_holds_up_what_comes_after_it()
    {
        team.BeFullOfDiscardInterval();
        StepTo(BattleControlManager.State.Fight);
        team.AddOperation(-1, 0, false, 3);
        team.AddOperation(-1, 0, false, 4);
        team.Update(Battle.GetBattleFrame() - 1);
        Assert.Empty(Replays.replay.operationLogList);
        team.Update(Battle.GetBattleFrame());
        Assert.Equal([3, 4], Replays.replay.operationLogList.Select(log => log.getTeamCardIndex));
    }

    [Fact]
    public void The_chain_forgets_its_oldest_and_luck_evens_out()
    {
        var unit = Partner.Manager<UnitManager>().CreateUnit(10000102, Enum_Unit.Side.Team2, 0, 0, 0, -1);
        for (var point = 0; point < 11; point++)
            Battle.AddChainPoint(null, 1, point, unit);
        Battle.RemoveChainByOwner(unit);
        Battle.BreakChain(3);
        Assert.True(Battle.PRDRandom(10000, 5));
        Assert.DoesNotContain(true, Enumerable.Range(0, 200).Select(_ => Battle.PRDRandom(99, 6)));
        var hits = Enumerable.Range(0, 2000).Count(_ => Battle.PRDRandom(2500, 7));
        Assert.InRange(hits, 460, 540);
    }

    [Fact]
    public void The_crew_stands_in_rows_and_its_first_one_counts_as_leader()
    {
        _ = Server;
        Partner.Factory<UnitFactory>().GetCA<UnitCA>(10000004)!.line = 1;
        Server.Start(Record(LevelId, 7, [.. new[] { 10000003, 10000002, 10000004, 10000001 }.Select(id => Replay.UnitInfo.Plain(id, 1, 0, 0))]), null);
        var crew = Battle.GetTeamData(1)!;
        // Bruno in front, the crew member with the next line behind him, Wren in the middle, Ilse at the back.
        Assert.Equal([10000002, 10000004, 10000001, 10000003], crew.roleList.Select(role => role.ca.id));
        Assert.Equal([30000, 40000, 53000, 86000], crew.roleList.Select(role => role.controller!.teamDis_SN));
        Assert.Equal(4, crew.CountSurvivor());
        Assert.Equal(crew.GetTeamAtk() / 4, crew.sysUnit.property.GetValueSN("Atk"));
    }
}

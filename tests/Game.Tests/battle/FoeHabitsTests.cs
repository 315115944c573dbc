namespace Game.Tests.battle;

/// <summary>What the special moves of the game's foes do, and what counters them.</summary>
public sealed class FoeHabitsTests : BattleTest
{
    private const int RealLevel = 20100001;
    private const string Stagger = "后仰";
    private const int Wren = 10000001;
    private const int Tam = 10000004;

    protected override Replay.UnitInfo[] Fighters =>
        [.. Enumerable.Range(10000001, 5).Select(id => Replay.UnitInfo.Plain(id, 1, 0, 0) with { card1Num = -1, card2Num = -1, card3Num = -1 })];

    [Fact]
    public void Motes_bear_each_hit_together_until_there_is_light()
    {
        Meet();
        var (hit, other) = (Call("灰蛾", 30), Call("灰蛾", 32));
        var before = Health(other);
        Give(hit, "灰蛾/攻击");
        Assert.True(Health(other) < before);
        PlayLight();
        before = Health(other);
        Give(hit, "灰蛾/攻击");
        Assert.Equal(before, Health(other));

        MakeHardy([hit, other]);
        Step(480);
        before = Health(other);
        Give(hit, "灰蛾/攻击");
        Assert.True(Health(other) < before);
    }

    [Fact]
    public void Motes_that_have_drunk_enough_huddle_while_there_are_two_until_there_is_light()
    {
        Meet();
        foreach (var mote in Foes.ToArray())
            mote.Dead();
        var (one, other) = (Call("灰蛾/喝足了", 30), Call("灰蛾/喝足了", 32));
        Step(60);
        var huddled = Strike(one);
        PlayLight();
        Step(30);
        var scattered = Strike(one);
        Assert.True(scattered > huddled * 4, $"{huddled} and then {scattered}");
        other.Dead();
        var last = Call("灰蛾/喝足了", 34);
        one.Dead();
        Step(60);
        Assert.Equal(0, last.buffSystem.GetBuffLevel(IdOf("灰蛾/抱团")));
    }

    [Theory]
    [InlineData("荆犬")]
    [InlineData("敲钟人")]
    [InlineData("灰沼")]
    public void A_foe_that_gathers_strikes_hard_unless_a_card_cuts_it_short(string name)
    {
        Meet();
        var foe = Call(name, 3);
        MakeHardy(Crew.Append(foe));
        var usual = AwaitGathering(foe);
        // Light blows don't shake it.
        Give(foe, "一震");
        Step(170);
        Assert.True(foe.buffSystem.GetBuffLevel(IdOf("蓄力")) > 0);
        var (hard, _) = Watch(foe, 130);
        AwaitGathering(foe);
        PlayCardOf(Crew.Single(static unit => unit.ca.id == Tam), foe);
        var (light, isSaid) = Watch(foe, 240);
        Assert.True(isSaid && Math.Max(usual, light) * 2 < hard, $"{usual}, {hard}, then {light}");
    }

    [Theory]
    [InlineData(1, true)]
    [InlineData(2, false)]
    public void A_foe_backs_off_from_the_foremost_before_it_gathers_but_not_among_the_crew(int near, bool isBackingOff)
    {
        Meet();
        var hound = Call("荆犬", 30);
        for (var index = 0; index < Crew.Count; index++)
            Crew[index].x_SN = hound.x_SN - (index < near ? 5_000 : 200_000);
        var before = hound.x_SN;
        hound.controller!.SetAction(Partner.Factory<UnitActionFactory>().GetCA<UnitActionCA>("蓄力")!.id, null, 0, 0, 0);
        Step(40);
        Assert.Equal(isBackingOff, hound.x_SN > before + 5_000);
    }

    [Fact]
    public void A_hound_leaps_over_the_crew_and_comes_back()
    {
        Meet();
        foreach (var foe in Foes.ToArray())
            foe.Dead();
        var hound = Call("荆犬", 3);
        MakeHardy(Crew.Append(hound));
        var last = Crew.MinBy(static unit => unit.x_SN)!;
        hound.controller!.SetAction(Partner.Factory<UnitActionFactory>().GetCA<UnitActionCA>("荆犬/扑")!.id, last, 0, 0, 0);
        Step(40);
        Assert.True(hound.x_SN < last.x_SN + 20_000);
        Step(260);
        Assert.True(hound.x_SN > Crew.Max(static unit => unit.x_SN));
    }

    [Fact]
    public void A_stagger_throws_a_hound_on_its_back()
    {
        Meet();
        var hound = Call("荆犬", 30);
        Give(hound, Stagger);
        Step(5);
        Assert.True(hound.y_SN > 0);
        Step(45);
        Assert.True(hound.IsStun() && hound.property.GetValueSN("GetDamageUp") > 0);
    }

    [Fact]
    public void A_mire_falls_in_two_and_a_half_that_is_left_alone_is_whole_again()
    {
        Meet();
        Call("灰沼", 30).Dead();
        Step(80);
        var halves = Foes.Where(static unit => unit.ca.name == "半个灰沼").ToArray();
        Assert.Equal(2, halves.Length);
        // Another foe that stands nearer doesn't keep them apart.
        Call("灰蛾", 30);
        halves[0].Dead();
        halves[1].property.SetAttributeBase(1_000_000, "CurrentHp", "Number");
        var strength = halves[1].property.GetValueSN("Atk");
        Step(320);
        Assert.True(Health(halves[1]) > 1_000_000 && halves[1].property.GetValueSN("Atk") > strength);
    }

    [Fact]
    public void A_mire_whose_halves_have_both_fallen_leaves_those_of_another_alone()
    {
        Meet();
        foreach (var x in new[] { 30, 36 })
        {
            Call("灰沼", x).Dead();
            Step(80);
        }
        var halves = Foes.Where(static unit => unit.ca.name == "半个灰沼").ToArray();
        Assert.Equal(4, halves.Length);
        halves[0].Dead();
        Assert.Equal([halves[1]], halves.Where(IsClosing));
        halves[1].Dead();
        Assert.DoesNotContain(halves[2..], IsClosing);

        static bool IsClosing(Unit half) => half.buffSystem.GetBuffLevel(IdOf("灰沼/半个/合拢")) > 0;
    }

    [Fact]
    public void Cards_cost_more_while_a_bellman_tolls_and_nobody_stops_him()
    {
        Meet();
        var bellman = Call("敲钟人", 9);
        var card = Battle.GetTeamData(1)!.cardSystem.GetCardPropertyByHandIndex(0)!;
        var cost = card.GetCostSN(true);
        bellman.controller!.SetAction(Partner.Factory<UnitActionFactory>().GetCA<UnitActionCA>("敲钟人/敲钟")!.id, null, 0, 0, 0);
        Step(40);
        Assert.Equal(cost + 10000, card.GetCostSN(true));
        Give(bellman, Stagger);
        Step(2);
        Assert.Equal(cost, card.GetCostSN(true));
    }

    [Fact]
    public void Blows_break_the_Tollkeepers_barrier_and_he_puts_up_another()
    {
        Meet();
        MakeHardy(Crew);
        var keeper = Call("收费人", 9);
        bool HasBarrier() => keeper.buffSystem.GetBuffLevel(IdOf("收费人/栏杆")) > 0;
        Step(240);
        Assert.True(HasBarrier());
        for (var blows = 0; HasBarrier(); blows++)
        {
            Assert.True(blows < 1000, "It holds.");
            Strike(keeper);
        }
        Step(1);
        Assert.True(keeper.IsStun());
        MakeHardy([keeper]);
        Step(1100);
        Assert.True(HasBarrier());
    }

    [Fact]
    public void The_Tollkeeper_is_at_a_loss_without_his_barrier_also_after_a_change_of_form()
    {
        Meet();
        var keeper = Call("收费人", 9);
        MakeHardy(Crew.Append(keeper));
        Step(240);
        keeper.property.SetAttributeBase(660_000_000, "CurrentHp", "Number");
        for (var frame = 0; keeper.currentAction?.ca.idCN != "收费人/裂灯/变形"; frame++)
        {
            Assert.True(frame < 1000, "He doesn't change.");
            Step(1);
        }
        Give(keeper, "收费人/栏杆断了");
        Step(200);
        Assert.Equal("收费人/裂灯/昏迷", keeper.currentAction!.ca.idCN);
        Step(200);
        Assert.True(keeper.IsStun());
        Step(15);
        Assert.False(keeper.IsStun());
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(1, true)]
    [InlineData(2, false)]
    public void A_coil_trips_the_two_it_has_tied_unless_each_plays_a_card_of_their_own(int players, bool trips)
    {
        Meet();
        Give(Foes[0], "线蜗/挑两个");
        var silent = Partner.Factory<BuffFactory>().GetCA<BuffBaseCA>("线蜗/没开口")!.id;
        var tied = Crew.FindAll(unit => unit.buffSystem.GetSpecifiedBuff(silent) is not null);
        Assert.Equal(2, tied.Count);
        foreach (var player in tied.Take(players))
            PlayCardOf(player, Foes[0]);
        Step(484);
        Assert.Equal(trips ? tied : [], Crew.FindAll(static unit => unit.IsStun()));
    }

    [Fact]
    public void The_line_of_a_fallen_coil_trips_nobody()
    {
        Meet();
        var coil = Call("线蜗", 9);
        Give(coil, "线蜗/挑两个");
        coil.Dead();
        Step(484);
        Assert.DoesNotContain(Crew, static unit => unit.IsStun());
    }

    private static void MakeHardy(IEnumerable<Unit> units)
    {
        foreach (var unit in units)
            foreach (var health in new[] { "HpMax", "CurrentHp" })
                unit.property.SetAttributeBase(1_000_000_000, health, "Number");
    }

    /// <summary>Returns the hardest blow that the crew has taken until then.</summary>
    private static long AwaitGathering(Unit foe)
    {
        var hardest = 0L;
        for (var frame = 0; foe.buffSystem.GetBuffLevel(IdOf("蓄力")) == 0; frame++)
        {
            Assert.True(frame < 1500, "It doesn't gather.");
            hardest = Math.Max(hardest, Watch(foe, 1).Hardest);
        }
        return hardest;
    }

    /// <summary>Returns the hardest blow that the crew has taken, and whether a word has said that Tam cut the foe short.</summary>
    private static (long Hardest, bool IsSaid) Watch(Unit foe, int frames)
    {
        var (hardest, isSaid) = (0L, false);
        for (; frames > 0; frames--)
        {
            var before = Crew.ToDictionary(static unit => unit, Health);
            Step(1);
            hardest = Math.Max(hardest, before.Max(static pair => pair.Value - Health(pair.Key)));
            isSaid |= foe.buffSystem.GetBuffLevel(IdOf("打断/塔姆")) > 0;
        }
        return (hardest, isSaid);
    }

    private static long Strike(Unit unit)
    {
        var before = Health(unit);
        Give(unit, "荆犬/攻击");
        return before - Health(unit);
    }

    private static void PlayLight() => PlayCardOf(Crew.Single(static unit => unit.ca.id == Wren), Crew[0], "守住灯光");

    private static void PlayCardOf(Unit player, Unit target, string skill = "绊线")
    {
        var (team, cards) = (Battle.GetTeamData(1)!, Partner.Factory<CardFactory>());
        var card = cards.ProduceCardProperty(cards.ProduceCard(Partner.Factory<SkillFactory>().GetCA<SkillActiveCA>(skill)!, player)!);
        team.cardSystem.AddCardToLibrary(card, false);
        team.cardSystem.DrawCard(1, null, false, false, false, true);
        team.UseCard(card, null, target.x_SN, 0, false, false, true);
        Step(1);
    }

    private static List<Unit> Crew => Partner.Manager<UnitManager>().GetUnitList((int)Enum_Unit.SelfMask.Team1);

    private static List<Unit> Foes => Partner.Manager<UnitManager>().GetUnitList((int)Enum_Unit.SelfMask.Team2);

    private void Meet()
    {
        Server.Start(Record(RealLevel, 7, Fighters), null);
        Replays.isReplay = false;
        StepTo(BattleControlManager.State.Fight);
    }

    private static Unit Call(string name, int x)
    {
        var middle = Partner.Manager<LevelManager>().GetFightAreaCenterX_SN();
        return Partner.Manager<UnitManager>().CreateUnit(Partner.Factory<UnitFactory>().GetCA<UnitCA>(name)!.id, Enum_Unit.Side.Team2, middle + (x * 10000L), 0, 0, -1);
    }

    private static int IdOf(string buff) => Partner.Factory<BuffFactory>().GetCA<BuffBaseCA>(buff)!.id;

    private static void Give(Unit unit, string buff) => unit.AddBuff(IdOf(buff));

    private static long Health(Unit unit) => unit.property.GetValueSN("CurrentHp");

    private static void Step(int frames)
    {
        for (var frame = 0; frame < frames; frame++)
            OEF.Instance.Update();
    }
}

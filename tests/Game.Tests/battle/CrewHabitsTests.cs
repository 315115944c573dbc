namespace Game.Tests.battle;

/// <summary>What each crew member's passive skill does in a real fight against hounds.</summary>
public sealed class CrewHabitsTests : BattleTest
{
    private const int RealLevel = 20100007;

    protected override Replay.UnitInfo[] Fighters =>
        [.. Enumerable.Range(10000001, 5).Select(id => Replay.UnitInfo.Plain(id, 1, 0, 0) with { card1Num = -1, card2Num = -1, card3Num = -1 })];

    [Fact]
    public void Wrens_shield_goes_on_to_one_neighbour_and_no_further()
    {
        Meet();
        var wren = Somebody("芮恩");
        Give("芮恩/把灯拧亮/护盾", wren, wren);
        Assert.DoesNotContain(Crew, unit => unit != wren && unit.CountShield(null) > 0);
        wren.buffSystem.GetSpecifiedBuff(BuffId("芮恩/把灯拧亮/护盾"))!.Dispel(1, true);
        Step(1);
        Assert.Equal(0, wren.CountShield(null));
        Assert.Single(Crew, unit => unit.CountShield(null) > 0);
    }

    [Theory]
    [InlineData(40000, 0)]
    [InlineData(20000, 3)]
    [InlineData(5000, 6)]
    public void Bruno_hits_harder_the_emptier_the_glass_is(long energySN, int tenthsOfAttack)
    {
        Meet();
        var (bruno, foe) = (Somebody("布鲁诺"), Foes[0]);
        var team = Battle.GetTeamData(1)!;
        team.AddCost(energySN - team.Cost_SN, false, false);
        Assert.Equal(energySN, team.Cost_SN);
        var hits = 0;
        Partner.Manager<EventManager>().AddListener<BuffBase>(Enum_Event.OnBuffTrigger, Count);
        Give("布鲁诺/满满一铲", bruno, foe);
        Partner.Manager<EventManager>().RemoveListener<BuffBase>(Enum_Event.OnBuffTrigger, Count);
        Assert.Equal(tenthsOfAttack, hits);

        void Count(BuffBase buff) => hits += buff.ca.idCN switch { "布鲁诺/习惯/小火" => 3, "布鲁诺/习惯/大火" => 6, _ => 0 };
    }

    [Fact]
    public void Ilses_mark_outlives_the_marked_foe()
    {
        Meet();
        var (ilse, foe) = (Somebody("伊尔丝"), Foes[0]);
        Assert.True(Foes.Count > 1);
        Give("伊尔丝/标记黑暗", ilse, foe);
        Step(8);
        Assert.Equal([foe], Foes.FindAll(IsMarked));
        foe.property.SetAttributeBase(1, "CurrentHp", "Number");
        Give("伊尔丝/远距测量", ilse, foe);
        Step(1);
        Assert.False(foe.isAlive);
        var next = Assert.Single(Foes, IsMarked);
        Assert.True(next.property.GetValueSN("GetDamageUp") > 0);
    }

    [Fact]
    public void Ilses_mark_passes_over_a_foe_that_has_one()
    {
        Meet();
        var (ilse, foe) = (Somebody("伊尔丝"), Foes[0]);
        Assert.True(Foes.Count > 1);
        foreach (var near in Foes)
            Give("伊尔丝/标记黑暗", ilse, near);
        var far = Partner.Manager<UnitManager>().CreateUnit(foe.ca.id, Enum_Unit.Side.Team2, foe.x_SN + 200_000, 0, 0, -1);
        Step(8);
        foe.Dead();
        Assert.True(IsMarked(far));
    }

    [Fact]
    public void Tam_finds_energy_when_the_deck_is_shuffled_anew()
    {
        Meet();
        var team = Battle.GetTeamData(1)!;
        team.AddCost(-team.Cost_SN, false, false);
        team.cardSystem.ShuffleCards(false);
        Assert.Equal(20000, team.Cost_SN);
    }

    [Fact]
    public void Joan_heals_whoever_is_badly_hurt_but_not_all_the_time()
    {
        Meet();
        var wren = Somebody("芮恩");
        var mostSN = wren.property.GetValueSN("HpMax");
        Hurt();
        var healedSN = wren.property.GetValueSN("CurrentHp");
        Assert.True(healedSN > mostSN / 5, $"{healedSN} of {mostSN}");
        Hurt();
        Assert.True(wren.property.GetValueSN("CurrentHp") < healedSN);

        void Hurt()
        {
            wren.property.SetAttributeBase(mostSN / 5, "CurrentHp", "Number");
            Give("伊尔丝/远距测量", Foes[0], wren);
        }
    }

    [Theory]
    [InlineData("线蜗/绊倒")]
    [InlineData("收费人/拦住")]
    public void Joans_tea_wakes_whoever_a_foe_has_dazed(string daze)
    {
        Meet();
        var (joan, tam) = (Somebody("琼"), Somebody("塔姆"));
        Give(daze, Foes[0], tam);
        Step(1);
        Assert.True(IsDazed(tam));
        Give("琼/清醒", joan, tam);
        Step(1);
        Assert.False(IsDazed(tam));

        static bool IsDazed(Unit unit) => unit.buffSystem.GetSpecialLink("Stun") is { count: > 0 };
    }

    [Fact]
    public void All_that_somebody_learns_shows_in_a_fight()
    {
        _ = Server;
        foreach (var unit in Fighters)
        {
            var states = Partner.Factory<UnitFactory>().GetCA<PlayerCA>(unit.id)!.talentList.Count + 1;
            Assert.Equal(states, Enumerable.Range(0, states).Select(known => Strength(unit with { velocrestLv = known })).Distinct().Count());
        }

        // Energy comes to the side, whatever a member's own number says.
        string Strength(Replay.UnitInfo unit)
        {
            Server.Start(Record(RealLevel, 7, unit), null);
            var numbers = Crew[0].property.propertyDic.Where(static own => own.Key != "CostRestore").Concat(Battle.GetTeamData(1)!.property.propertyDic);
            var told = string.Join(' ', numbers.Select(static number => $"{number.Key} {number.Value.GetValueSN()}"));
            CBus.Instance.Clear();
            return told;
        }
    }

    [Fact]
    public void A_flinch_breaks_off_no_card()
    {
        Meet();
        foreach (var unit in Crew)
        {
            var card = unit.GetAction(((PlayerCA)unit.ca).skillList[0].skillId.GetCA<SkillActiveCA>()!.cardID.GetCA<CardCA>()!.actionId.id);
            unit.ChangeAction(card, true);
            Give("踉跄", Foes[0], unit);
            Assert.Same(card, unit.currentAction);
            unit.ChangeAction(Enum_Unit.BaseAction.Stand, true);
            Give("踉跄", Foes[0], unit);
            Assert.Equal((int)Enum_Unit.ActionLevel.Hit, unit.currentAction!.GetCurrentActionLevel());
        }
    }

    [Fact]
    public void A_leaders_card_that_was_charged_early_can_be_played_once_it_has_rested()
    {
        Meet();
        var cards = Battle.GetTeamData(1)!.cardSystem;
        foreach (var unit in Crew.Concat(Foes))
            unit.property.SetAttributeBase(1_000_000_000, "CurrentHp", "Number");
        Assert.Equal("全线畅通", cards.leaderCard!.card!.skillCA!.idCN);
        Partner.Manager<EventManager>().Broadcast(Enum_Event.LeaderAddProcessById, -1, 400);
        Assert.False(cards.isLeaderCardEnable);
        Step(DataManager.Current.battleConfig!.ca.leaderCardBaseCDFrame + 60);
        Assert.True(cards.isLeaderCardEnable);
    }

    private void Meet()
    {
        Server.Start(Record(RealLevel, 7, Fighters), null);
        Replays.isReplay = false;
        StepTo(BattleControlManager.State.Fight);
        Step(10);
    }

    private static void Step(int frames)
    {
        for (var frame = 0; frame < frames; frame++)
            OEF.Instance.Update();
    }

    private static void Give(string buff, Unit from, Unit holder)
    {
        var snapshots = Partner.Factory<SnapshotFactory>();
        var snapshot = snapshots.NewSnapshot();
        snapshot.Clone(from.property.snapshot, true);
        snapshot.actionData ??= snapshots.NewActionData();
        foreach (var (tag, value) in new[] { ("A", 10000L), ("J", 6000000L) })
            snapshot.actionData.AddValueSN(value, tag, "Number", true);
        holder.AddBuff(Partner.Factory<BuffFactory>().Produce(BuffId(buff), from, snapshot, null, holder, holder.GetUnitOffsetPosition(), true, from.ca.id, from.sid)!);
        snapshot.Recycle();
    }

    private static int BuffId(string name) => Partner.Factory<BuffFactory>().GetCA<BuffBaseCA>(name)!.id;

    private static bool IsMarked(Unit unit) => unit.buffSystem.GetSpecifiedBuff(BuffId("伊尔丝/标记黑暗")) is { IsEnd: false };

    private static Unit Somebody(string name) => Crew.First(unit => unit.ca.idCN == name);

    private static List<Unit> Crew => Partner.Manager<UnitManager>().GetUnitList((int)Enum_Unit.SelfMask.Team1);

    private static List<Unit> Foes => Partner.Manager<UnitManager>().GetUnitList((int)Enum_Unit.SelfMask.Team2);
}

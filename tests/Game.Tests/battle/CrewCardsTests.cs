namespace Game.Tests.battle;

/// <summary>The crew's own cards, in a real fight against hounds: the same battle is fought twice, once with the card and once without.</summary>
public sealed class CrewCardsTests : BattleTest
{
    private const int RealLevel = 20100007;
    private const string MarkTheDark = "标记黑暗";
    private const int Frames = 140;

    protected override Replay.UnitInfo[] Fighters =>
        [.. Enumerable.Range(10000001, 5).Select(id => Replay.UnitInfo.Plain(id, 1, 0, 0) with { card1Num = -1, card2Num = -1, card3Num = -1 })];

    [Theory]
    [InlineData("借来的灯芯", "energy")]
    [InlineData("借来的灯芯", "cards")]
    [InlineData("守住灯光", "shields")]
    [InlineData("守住灯光", "shields", "守住灯光")]
    [InlineData("把灯拧亮", "shields")]
    [InlineData("把灯拧亮", "shields", "把灯拧亮")]
    [InlineData("把灯拧亮", "squints")]
    [InlineData("全线畅通", "energy")]
    [InlineData("满满一铲", "wounds")]
    [InlineData("添把火", "strength")]
    [InlineData("当心脚趾", "wounds")]
    [InlineData("满汽", "strength")]
    [InlineData("标记黑暗", "marks")]
    [InlineData("远距测量", "wounds")]
    [InlineData("第二意见", "wounds", MarkTheDark)]
    [InlineData("推算航位", "wounds", MarkTheDark)]
    [InlineData("发条蜜蜂", "wounds")]
    [InlineData("绊线", "dazes")]
    [InlineData("零件若干", "cards")]
    [InlineData("多出来的螺丝", "wounds")]
    [InlineData("上过头的发条", "wounds")]
    [InlineData("茶歇", "health")]
    [InlineData("小铃铛", "health")]
    [InlineData("床边礼仪", "shields")]
    [InlineData("床边礼仪", "shields", "床边礼仪")]
    [InlineData("熄灯时间", "health")]
    [InlineData("封火", "wounds")]
    [InlineData("旧时刻表", "energy")]
    [InlineData("迷路的信", "marks")]
    [InlineData("一块好石头", "wounds")]
    [InlineData("湿灯芯", "dazes")]
    [InlineData("只炸了一点点", "wounds")]
    [InlineData("最后一卷绷带", "health")]
    public void Each_card_does_what_it_says(string card, string what, string before = "")
    {
        var without = Fight("", what, before);
        var with = Fight(card, what, before);
        Assert.True(with > without, $"{what}: {with} with {card}, {without} without");
        Assert.DoesNotContain(Logged, line => line.StartsWith("Exception") || line.StartsWith("Error"));
    }

    [Fact]
    public void Everybody_brings_six_cards_one_to_lead_with_and_hits_that_can_be_critical()
    {
        Server.Start(Record(RealLevel, 7, Fighters), null);
        var cards = Battle.GetTeamData(1)!.cardSystem;
        Assert.Equal((6 * 5) + 4, cards.deck.count + cards.hand.count);
        Assert.Equal("全线畅通", cards.leaderCard!.card!.skillCA!.idCN);
        Assert.All(Battle.GetTeamData(1)!.roleList, role => Assert.Equal(5000, role.property.GetValueSN("CriDamage")));
    }

    [Fact]
    public void Whoever_falls_takes_all_cards_along()
    {
        Server.Start(Record(RealLevel, 7, Fighters), null);
        Replays.isReplay = false;
        StepTo(BattleControlManager.State.Fight);
        var cards = Battle.GetTeamData(1)!.cardSystem;
        foreach (var fallen in Crew.ToArray())
        {
            fallen.Dead();
            Step(2);
            Assert.DoesNotContain(fallen, new[] { cards.deck, cards.hand, cards.graveyard }.SelectMany(CardPick.Of).Select(static card => card.card!.owner));
        }
    }

    [Fact]
    public void What_is_passed_on_counts_twice() =>
        Assert.True(Fight("借来的灯芯", "energy", "传下去") > Fight("借来的灯芯", "energy", "") + 60);

    [Fact]
    public void A_choice_that_is_passed_on_comes_twice()
    {
        Server.Start(Record(RealLevel, 7, Fighters), null);
        Replays.isReplay = false;
        StepTo(BattleControlManager.State.Fight);
        Play("传下去");
        Step(2);
        Play("看风");
        for (var left = 2; left > 0; left--)
        {
            Assert.True(Battle.isOpenCardFoundPanel);
            Battle.isOpenCardFoundPanel = false;
            Battle.ChooseFoundCard(0);
            Step(1);
        }
        Assert.False(Battle.isOpenCardFoundPanel);
    }

    [Fact]
    public void Some_cards_change_while_they_are_held()
    {
        Server.Start(Record(RealLevel, 7, Fighters), null);
        Replays.isReplay = false;
        StepTo(BattleControlManager.State.Fight);
        var (fire, bandage) = (Hold("封火"), Hold("最后一卷绷带"));
        Play("小铃铛");
        Step(2);
        Play("借来的灯芯");
        Assert.Equal(30000, bandage.GetCostSN(true));
        Play("看风");
        Assert.Equal(3, Battle.GetTeamData(1)!.cardSystem.cardFoundList.count);
        Step(430);
        Assert.Equal("封火/红", fire.card!.skillCA!.idCN);
        Step(430);
        Assert.Equal("封火/旺", fire.card!.skillCA!.idCN);
    }

    [Fact]
    public void The_wind_brings_other_things_each_time()
    {
        Server.Start(Record(RealLevel, 7, Fighters), null);
        Replays.isReplay = false;
        StepTo(BattleControlManager.State.Fight);
        var found = new HashSet<string>();
        List<string> last = [];
        for (var time = 0; time < 8; time++)
        {
            Play("看风");
            var cards = Battle.GetTeamData(1)!.cardSystem.cardFoundList;
            Assert.Equal(3, cards.count);
            List<string> brought = [];
            for (var node = cards.first; node is not null; node = node.next)
                brought.Add(node.item!.card!.skillCA!.idCN);
            Assert.NotEqual(last, brought);
            found.UnionWith(last = brought);
        }
        Assert.Equal(5, found.Count);
    }

    // The sum of a value over all frames.
    private long Fight(string card, string what, string before)
    {
        Server.Start(Record(RealLevel, 8, Fighters), null);
        Replays.isReplay = false;
        StepTo(BattleControlManager.State.Fight);
        // By then both sides are in reach of each other.
        Step(90);
        Play(before);
        for (var frame = 0; frame < 40 || before == MarkTheDark && Measure("marks") == 0; frame++)
            Step(1);
        Play(card);
        var sum = 0L;
        for (var frame = 0; frame < Frames; frame++)
        {
            OEF.Instance.Update();
            sum += Measure(what);
        }
        CBus.Instance.Clear();
        return sum;
    }

    private static void Step(int frames)
    {
        for (var frame = 0; frame < frames; frame++)
            OEF.Instance.Update();
    }

    private static void Play(string card)
    {
        if (card == "")
            return;
        var foe = Foes.MinBy(unit => unit.x_SN)!;
        Battle.UseCard(Hold(card), 1, null, foe.x_SN, foe.z_SN, false, false, true);
    }

    private static CardProperty Hold(string card)
    {
        var skill = Partner.Factory<SkillFactory>().GetCA<SkillActiveCA>(card)!;
        var owner = Crew.Find(unit => ((PlayerCA)unit.ca).allSkillList.Exists(row => row.skillId.id == skill.id)) ?? Crew.First(unit => unit.ca.idCN == "塔姆");
        var factory = Partner.Factory<CardFactory>();
        var held = factory.ProduceCardProperty(factory.ProduceCard(skill, owner)!);
        Battle.GetTeamData(1)!.cardSystem.DealNewCard(held, Enum_Cards.CardPositionType.Hand, false);
        return held;
    }

    private static long Measure(string what) => what switch
    {
        "wounds" => Battle.GetTeamData(1)!.battleData!.battleResult.skill_dmg,
        "energy" => Battle.GetTeamData(1)!.Cost_SN,
        "cards" => Battle.GetTeamData(1)!.cardSystem.hand.count,
        "shields" => Crew.Sum(unit => unit.CountShield(null)),
        "health" => Crew.Sum(unit => unit.property.GetValueSN("CurrentHp")),
        "strength" => Crew.Sum(unit => unit.property.GetValueSN("MakeDamageUp")),
        "marks" => Foes.Sum(unit => unit.property.GetValueSN("GetDamageUp")),
        "squints" => Foes.Sum(unit => unit.property.GetValueSN("MakeDamageDown")),
        "dazes" => Foes.Count(unit => unit.buffSystem.GetSpecialLink("Stun") is { count: > 0 }),
        _ => throw new ArgumentOutOfRangeException(nameof(what)),
    };

    private static List<Unit> Crew => Partner.Manager<UnitManager>().GetUnitList((int)Enum_Unit.SelfMask.Team1);

    private static List<Unit> Foes => Partner.Manager<UnitManager>().GetUnitList((int)Enum_Unit.SelfMask.Team2);
}

using Engine;

namespace Game.Tests.hud;

public sealed class HandTests : HudTest
{
    private static List<CardWithCost> Hand
    {
        get
        {
            var cards = new List<CardWithCost>();
            while (Hud.GetCard(cards.Count) is { } node)
                cards.Add(node.item!);
            return cards;
        }
    }

    [Fact]
    public void A_card_under_the_pointer_stays_there_while_others_come()
    {
        RunUntil(static () => Hand.Count >= 3);
        GameLoop.RunFor(1.5f);
        var card = Hand[1];
        var place = card.Owner.GetAbove<Canvas>()!.ToScreen(card.Owner.Position);
        Input.MovePointer(place.x, place.y);
        var (count, x) = (Hand.Count, card.Owner.LocalPosition.x);
        Team.cardSystem.DrawCard(1, null, false, false, false, true);
        RunUntil(() => Hand.Count > count);
        GameLoop.RunFor(1.5f);
        Assert.Equal(x, card.Owner.LocalPosition.x, 1f);
        Input.MovePointer(0, 0);
        GameLoop.RunFor(1);
        Assert.NotEqual(x, card.Owner.LocalPosition.x, 1f);
    }

    [Fact]
    public void Cards_beside_one_under_the_pointer_keep_off_the_deck_and_move_aside_when_it_is_pressed()
    {
        RunUntil(static () => Hand.Count >= 3);
        Team.cardSystem.DrawCard(7 - Hand.Count, null, false, false, false, true);
        RunUntil(static () => Hand.Count == 7);
        GameLoop.RunFor(1.5f);
        var (card, end) = (Hand[3], Hand[^1].Owner.LocalPosition.x);
        var place = card.Owner.GetAbove<Canvas>()!.ToScreen(card.Owner.Position);
        Input.MovePointer(place.x, place.y);
        var x = card.Owner.LocalPosition.x;
        foreach (var discarded in Hand[..2])
            discarded.cardProperty!.card!.Discard(true, false, false, null);
        RunUntil(static () => Hand.Count < 7);
        GameLoop.RunFor(1.5f);
        Assert.Equal(x, card.Owner.LocalPosition.x, 1f);
        Assert.InRange(Hand[^1].Owner.LocalPosition.x, end - 1, x);

        var gap = x - Hand[^1].Owner.LocalPosition.x;
        Input.SetButton(0, true);
        GameLoop.RunFor(1);
        Assert.True(card.Owner.LocalPosition.x - Hand[^1].Owner.LocalPosition.x > gap);
    }

    [Fact]
    public void Cards_that_cut_a_foe_short_glow_while_it_gathers()
    {
        RunUntil(static () => Hand.Count >= 3);
        Assert.DoesNotContain(Hand, static card => card.IsAnswer);
        // All of them, since a card only glows for foes that it reaches.
        var foes = Partner.Manager<UnitManager>().GetUnitList((int)Enum_Unit.SelfMask.Team2);
        var gathering = Partner.Factory<BuffFactory>().GetCA<BuffBaseCA>("蓄力")!.id;
        var cutter = Partner.Factory<SkillFactory>().GetCA<SkillActiveCA>("绊线")!;
        var tam = Team.roleList.Single(static unit => unit.ca.id == 10000004);
        var cards = Partner.Factory<CardFactory>();
        Team.cardSystem.AddCardToLibrary(cards.ProduceCardProperty(cards.ProduceCard(cutter, tam)!), false);
        Team.cardSystem.DrawCard(1, null, false, false, false, true);
        RunUntil(() =>
        {
            // It ends with a foe's present action.
            foreach (var foe in foes)
                foe.AddBuff(gathering);
            GameLoop.RunFor(0.02f);
            return Hand.Exists(static card => card.IsAnswer);
        });
        Assert.All(Hand, static card => Assert.True(!card.IsAnswer || CompareTool.CardTagCompare(card.cardProperty!.card!.TagList, 12600047)));
        foreach (var foe in foes)
            foe.Dispel(gathering, 1, false);
        GameLoop.RunFor(0.1f);
        Assert.DoesNotContain(Hand, static card => card.IsAnswer);
    }

    [Fact]
    public void The_leaders_card_glows_once_it_is_charged_and_would_help()
    {
        var leader = Node("CardArea/Hand/LeaderCard").Get<LeaderCard>()!;
        var foes = Partner.Manager<UnitManager>().GetUnitList((int)Enum_Unit.SelfMask.Team2);
        bool IsAnswerTo(string buff)
        {
            foreach (var foe in foes)
                foe.AddBuff(Partner.Factory<BuffFactory>().GetCA<BuffBaseCA>(buff)!.id);
            GameLoop.RunFor(0.05f);
            return leader.IsAnswer;
        }
        Assert.False(IsAnswerTo("灰蛾/抱团"));
        Battle.OrderFullLeaderProgress();
        Assert.True(IsAnswerTo("灰蛾/抱团"));
        GameLoop.RunFor(1);
        Assert.False(leader.IsAnswer);
    }

    [Fact]
    public void The_lesson_about_gathering_gives_its_card_into_a_full_hand_too()
    {
        RunUntil(static () => Hand.Count >= 3);
        Team.cardSystem.DrawCard(7 - Hand.Count, null, false, false, false, true);
        RunUntil(static () => Hand.Count == 7);
        string Last() => Team.cardSystem.GetCardPropertyByHandIndex(6)!.card!.skillCA!.idCN;
        Assert.NotEqual("绊线", Last());
        var orders = Partner.Factory<GuildanceOrderFactory>();
        ((OrderBase)orders.Produce(orders.GetCA<OrderBaseCA>("蓄力/送一张绊线")!.id)!).OnStart();
        RunUntil(() => Last() == "绊线");
        Assert.Equal(7, Hand.Count);
        AssertNothingFailed();
    }
}

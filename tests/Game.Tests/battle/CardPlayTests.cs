using Pile = Enum_Cards.CardViewState;

namespace Game.Tests.battle;

public sealed class CardPlayTests : CardTest
{
    private const int Change = 12300910;

    [Fact]
    public void A_played_card_lets_its_owner_act_and_lies_with_the_others_that_were_played()
    {
        BeginCards();
        var card = Draw(Blow);
        card.AddCostSN(-One, true);
        Assert.Equal(One, card.GetCostSN(true));
        Team.MaxCost();
        var energy = Team.Cost_SN;
        var heard = new List<string>();
        Events.AddListener<CardProperty>(Enum_Event.BeforeUseCard, _ => heard.Add("before"));
        Events.AddListener<CardProperty>(Enum_Event.LoseCardFromHand_AnyWay, _ => heard.Add("lost"));
        Events.AddListener<CardProperty>(Enum_Event.AfterUseCard, _ => heard.Add("after"));
        Team.UseCard(card, null, 0, 0, false, true, true);
        Assert.Equal(["before", "lost", "after"], heard);
        Assert.Equal((Pile.InGrave, energy - One, 2 * One), (card.state, Team.Cost_SN, card.GetCostSN(true)));
        Assert.Same(card, Cards.graveyard.first!.item);
        Step(2);
        Assert.Equal((Skill, true, 20000L), (Owner.currentAction!.ca.id, Owner.currentAction.isSkill, Owner.currentAction.actionData!.GetValueSN("SpendCost", false) * 2));
        Step(60);
        Assert.NotEqual(Skill, Owner.currentAction!.ca.id);
    }

    [Theory]
    [InlineData("Normal", true, true)]
    [InlineData("UseOnce", false, true)]
    [InlineData("SelfDestruction", true, false)]
    [InlineData("Derive", false, false)]
    public void Some_cards_end_when_they_are_used_or_thrown_away(string type, bool staysAfterUse, bool staysAfterDiscard)
    {
        Write(Tool, $"<cardType>{type}</cardType>");
        BeginCards();
        var (used, thrown) = (Draw(Tool), Draw(Tool));
        used.Use(null, 0, 0, true);
        thrown.card!.Discard(true, false, false, null);
        Assert.Equal((!staysAfterUse, !staysAfterDiscard), (used.isRecycled, thrown.isRecycled));
        Assert.Equal((staysAfterUse ? 1 : 0) + (staysAfterDiscard ? 1 : 0), Cards.GetGraveCardNum());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_card_that_is_destroyed_or_changed_because_it_was_played_still_has_its_effect(bool isDestroyed)
    {
        Write(Tool, $"<startBuffId>{Hit}</startBuffId>", "无动作卡");
        Write(Change);
        BeginCards();
        var (card, hp) = (Draw(Tool), Owner.property.GetValueSN("CurrentHp"));
        var played = card.card!;
        Events.AddListener<CardProperty>(Enum_Event.AfterUseCard, used =>
        {
            if (isDestroyed)
                used.card!.Banished(false);
            else
                used.ChangeCard(Change, Owner, false, true);
        });
        card.Use(null, 0, 0, true);
        Assert.True(Owner.property.GetValueSN("CurrentHp") < hp);
        Assert.Equal((true, isDestroyed, isDestroyed ? 0 : 1), (played.isRecycled, card.isRecycled, Cards.GetGraveCardNum()));
    }

    [Fact]
    public void The_action_of_a_destroyed_card_still_knows_its_tags()
    {
        Write(Tool, $"<actionId>{Skill}</actionId><atkAreaType>Self</atkAreaType><cardType>UseOnce</cardType><tagList><_item><tagId>12600901</tagId></_item></tagList>");
        BeginCards();
        var tags = new List<int?>();
        Events.AddListener<int>(Enum_Event.GuidanceCondition_SwitchActionById, id =>
        {
            if (id == Skill)
                tags.Add(Owner.currentAction!.snapshot!.targetCard?.TagList.Count);
        });
        Draw(Tool).Use(null, 0, 0, true);
        Step(3);
        Assert.Equal([1], tags);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_card_plays_itself_unless_it_was_discarded_on_arrival(bool isDiscarded)
    {
        Write(Tool, $"<isUseInHand>True</isUseInHand><startBuffId>{Hit}</startBuffId>", "无动作卡");
        BeginCards();
        var hp = Owner.property.GetValueSN("CurrentHp");
        if (isDiscarded)
            Events.AddListener<CardProperty>(Enum_Event.GetCardInHand_AnyWay, static card => card.card!.Discard(true, true, false, null));
        Assert.Equal(Pile.InGrave, Draw(Tool).state);
        Assert.Equal(isDiscarded, Owner.property.GetValueSN("CurrentHp") == hp);
    }

    [Fact]
    public void A_card_that_cant_be_thrown_away_stays_in_the_hand()
    {
        Write(Tool, "<isNotDiscard>True</isNotDiscard>");
        BeginCards();
        var card = Draw(Tool);
        Cards.DiscardAllHandCards(true, true, false, null);
        Assert.Equal([card], In(Cards.hand));
    }

    [Fact]
    public void The_dead_play_nothing_but_their_cards_go()
    {
        BeginCards();
        var card = Draw(Blow);
        Owner.isAlive = false;
        Assert.False(card.card!.IsReady());
        card.Use(null, 0, 0, true);
        Assert.Equal(Pile.InGrave, card.state);
        Owner.isAlive = true;
        Step(3);
        Assert.NotEqual(Skill, Owner.currentAction!.ca.id);
    }

    [Fact]
    public void Cards_that_are_played_in_a_pause_are_the_ones_that_were_meant()
    {
        BeginCards();
        var hand = new[] { Draw(Blow), Draw(Blow), Draw(Blow), Draw(Blow) };
        Cards.HandleHandIndexLogical();
        // The third one still seems to be there, and is played again.
        foreach (var card in new[] { hand[0], hand[2], hand[2] })
            Team.AddOperation(card.handIndexLogical, 0, false, -1);
        Step(1);
        Assert.Equal([hand[1], hand[3]], In(Cards.hand).Intersect(hand));
    }

    [Fact]
    public void A_card_costs_what_it_and_its_place_say()
    {
        BeginCards();
        var card = Draw(Blow);
        card.AddCostSN(-5 * One, false);
        Assert.Equal(0, card.GetCostSN(true));
        card.AddCostSN(200 * One, false);
        Assert.Equal(Card.costMax_SN, card.GetCostSN(true));
        card.AddCostSN(-195 * One, false);
        Team.AddAdjustCostDic(CardOf(Blow), -3 * One);
        // The record's cost falls to nothing, not below.
        Assert.Equal(0, card.card!.Cost_SN);
        Team.ClearAdjustCostDic();
        foreach (var cost in new[] { 4, 7 })
            card.AddBuff(new CardBuffLockCost(new() { id = cost, lockCost_SN = cost * One, factory = Partner.Factory<BuffFactory>() }) { effectType = "LockCardCost" });
        Assert.Equal((7 * One, 2 * One), (card.GetCostSN(true), card.GetCostSN(false)));
        Assert.Equal((0L, true), (Cards.leaderCard!.GetCostSN(true), Cards.leaderCard.IsEnoughCost()));
    }

    [Fact]
    public void A_card_that_was_changed_for_a_while_returns_when_it_was_played()
    {
        Write(Change);
        BeginCards();
        var card = Draw(Blow);
        Assert.False(Cards.ExchangeCard(card, Tool, Change, false, false, false, false));
        Assert.True(Cards.ExchangeCard(card, Blow, Change, false, false, false, false));
        Assert.False(Cards.ExchangeCard(card, Blow, Change, false, false, true, false));
        Assert.Equal((Change, Blow), (card.card!.skillCA!.id, card.originalSkillID));
        card.Use(null, 0, 0, true);
        Assert.Equal((Blow, Pile.InGrave), (card.card!.skillCA!.id, card.state));
        card = Draw(Blow);
        card.ChangeCard(Change, Owner, true, true);
        card.card!.Discard(false, false, false, null);
        Assert.Equal((Change, Pile.InDeck), (card.card!.skillCA!.id, card.state));
        Assert.Same(card, Cards.GetNextCard());
    }

    [Fact]
    public void A_card_leaves_the_battle_from_every_pile()
    {
        BeginCards(blows: 2);
        Cards.InitCards();
        var (deck, grave, used, hand) = (In(Cards.deck)[0], Draw(Tool), In(Cards.deck)[1], Draw(Tool));
        grave.card!.Discard(true, false, false, null);
        used.Use(null, 0, 0, false);
        Assert.Equal(Pile.WaitToGrave, used.state);
        foreach (var card in new[] { deck, grave, used, hand })
            card.card!.Banished(card == hand);
        Assert.Equal((0, 0, 0), (Cards.GetDeckCardNum(), Cards.GetHandCardNum(), Cards.GetGraveCardNum()));
    }

    [Fact]
    public void Cards_have_their_own_numbers_and_copies_keep_them()
    {
        BeginCards();
        var frame = Battle.GetBattleFrame();
        Step(1);
        var (card, copies) = (Make(Blow), Partner.Factory<CardFactory>());
        Cards.DealNewCard(card, Enum_Cards.CardPositionType.DeckTop, false);
        var next = Make(Blow);
        Cards.DealNewCard(next, Enum_Cards.CardPositionType.DeckTop, false);
        Assert.Equal((card.cardUniqueId + 1, Battle.GetBattleFrame()), (next.cardUniqueId, next.cardUniqueId / 1000));
        Assert.True(Battle.GetBattleFrame() > frame);
        card.appearEffectID = 9;
        card.AddCostSN(One, false);
        var (first, second) = (copies.CloneCardProperty(card), copies.CloneCardProperty(card));
        Assert.Equal((9, -1, -1), (first.appearEffectID, second.appearEffectID, card.appearEffectID));
        Assert.Equal((card.cardUniqueId, 3 * One), (second.cardUniqueId, second.GetCostSN(true)));
    }

    [Fact]
    public void Of_cards_for_one_frame_the_last_comes_first_and_the_weaker_waits()
    {
        BeginCards();
        var controller = (CardController)Owner.controller!;
        var frame = Battle.GetBattleFrame() + 2;
        foreach (var action in new[] { Skill, Attack })
            controller.SetAction(Owner.GetAction(action), null, 1, null, 0, 0, 0, false, frame);
        Step(1);
        Assert.Null(controller.setAction);
        Step(4);
        Assert.Equal(Attack, Owner.currentAction!.ca.id);
        Step(25);
        Assert.Equal(Skill, Owner.currentAction!.ca.id);
        controller.SetAction(Owner.GetAction(Attack), null, 1, null, 0, 0, 0, false, frame);
        controller.FightEnd();
        Step(50);
        Assert.Null(controller.setAction);
    }

    [Fact]
    public void Aiming_takes_no_number_of_the_battle_and_playing_takes_one()
    {
        var rows = string.Concat(new[] { Skill, Attack }.Select(id => $"<_item><actionId>{id}</actionId><weight_SN>10000</weight_SN></_item>"));
        Write(Tool, $"<atkAreaType>Self</atkAreaType><randomActionList>{rows}</randomActionList>", "随机动作卡牌");
        BeginCards();
        var card = Draw(Tool);
        SafeMath.SetRandomSeed(5);
        var rolls = new[] { SafeMath.RandomSN(), SafeMath.RandomSN() };
        SafeMath.SetRandomSeed(5);
        card.card!.GetTargetPositionSN(0, 0, out _, out _, out _);
        Assert.Equal(rolls[0] <= 5000 ? Skill : Attack, card.card.GetAction()!.ca.id);
        Assert.Same(card.card.GetAction(), card.card.GetAction());
        Assert.Equal(rolls[1], SafeMath.RandomSN());
    }

    [Fact]
    public void A_card_that_draws_its_action_is_aimed_by_the_rules_of_that_action()
    {
        Write(Tool, $"<atkAreaType>FixedArea</atkAreaType><randomActionList><_item><actionId>{Skill}</actionId><weight_SN>0</weight_SN></_item><_item><actionId>{Attack}</actionId><weight_SN>10000</weight_SN></_item></randomActionList>", "随机动作卡牌");
        BeginCards();
        var card = Draw(Tool).card!;
        card.CountAttackArea();
        var shown = card.attackArea_SN;
        var aimed = -1L;
        Events.AddListener<CardProperty>(Enum_Event.BeforeUseCard, _ => aimed = card.attackArea_SN);
        Partner.Factory<UnitActionFactory>().GetCA<UnitActionCA>(Attack)!.radius_SN = 7 * One;
        SafeMath.SetRandomSeed(5);
        Cards.GetCardPropertyByHandIndex(Cards.hand.count - 1)!.Use(null, 0, 0, true);
        Assert.Equal(14 * One, aimed);
        Assert.NotEqual(shown, aimed);
    }
}

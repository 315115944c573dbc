namespace Game.Tests.battle.buffs;

/// <summary>One event occurs while another is being handled.</summary>
public sealed class MiddleTests : BuffTest
{
    [Fact]
    public void A_card_that_ends_as_it_comes_takes_its_own_triggers_along()
    {
        var end = Buff("销毁指定单位卡牌", $"unitId={First} isIncludeHand=True");
        var ending = Buff("卡牌触发-进入手牌", $"bForever=True buffId={end} cooldownFrame=0");
        var answer = Buff("卡牌触发-进入手牌", $"bForever=True buffId={Mark} cooldownFrame=0");
        var same = Buff("卡牌触发-监测进手相同牌", $"bForever=True buffId={Mark} judgeType=Greater handCount=0 cooldownFrame=0");
        BeginWithBuffs();
        Give(ending, Hero);
        var card = Make(Blow);
        Give(answer, card);
        Give(same, Owner);
        Cards.DealNewCard(card, Enum_Cards.CardPositionType.Hand, false);
        Assert.True(card.isRecycled);
        Assert.Equal((0, 0), (Cards.GetHandCardNum(), Marks(Owner)));
        // A buff that is given too late isn't kept for the card's next use.
        Assert.Equal(-1, Give(Mark, card));
        Assert.Equal(0, Marks(card));
    }

    [Fact]
    public void Marks_of_the_hand_may_draw_cards_when_they_end()
    {
        var draw = Buff("抽卡", "cardSource=StandardDraw cardNum_SN=10000");
        var mark = Buff("持续效果", "bForever=True", Rows("dispelEffectList", $"buffId={draw} targetType=Owner"));
        var marks = Buff("小队手牌变动添加buff", "bForever=True", Rows("list", $"buff={mark}"));
        BeginWithBuffs();
        Cards.DiscardAllHandCards(false, false, false, null);
        Cards.DrawCard(2, false, true);
        var lasting = Lay(marks, Owner, Owner);
        Assert.All(In(Cards.hand), card => Assert.NotNull(card.buffSystem.GetSpecifiedBuff(mark)));
        lasting.Dispel(1, true);
        Assert.Equal(4 + (Cards.leaderCard is null ? 0 : 1), Cards.GetHandCardNum());
        Assert.All(In(Cards.hand), card => Assert.True(card.buffSystem.GetSpecifiedBuff(mark) is null or { IsEnd: true }));
    }

    [Fact]
    public void A_daze_that_follows_a_flinch_at_once_is_not_cut_short_with_it()
    {
        var daze = Buff("昏迷", "durationFrame=40");
        var shake = Buff("受击硬直", "bForever=True", Rows("dispelEffectList", $"targetType=Target buffId={daze}"));
        var flinch = Buff("受击动作", "stateFrameMax=3");
        BeginWithBuffs();
        Foe.ca.actionAttackedID = new() { id = Skill };
        Give(shake, Foe);
        Give(flinch, Foe);
        Assert.Equal((Stunned, -1), (Foe.currentAction!.ca.id, Foe.currentAction.GetFrameMax()));
    }

    [Fact]
    public void A_mark_that_changes_the_card_comes_once_with_the_others()
    {
        var change = Buff("替换指定卡牌", $"destinationCardID={Tool}");
        var marks = Buff("小队手牌变动添加buff", "bForever=True", Rows("list", $"buff={change}", $"buff={Mark}"));
        BeginWithBuffs();
        Cards.DiscardAllHandCards(true, false, false, null);
        var card = Draw(Blow);
        Give(marks, Owner, Owner);
        Assert.Equal((Tool, 1), (card.card!.skillCA!.id, Marks(card)));
    }

    [Fact]
    public void An_exchange_without_a_new_card_changes_nothing()
    {
        var change = Buff("替换卡牌", $"originalCardID={Blow} bHand=True");
        BeginWithBuffs();
        var card = Draw(Blow);
        Give(change, Owner, Owner);
        Assert.Equal(Blow, card.card!.skillCA!.id);
    }

    [Fact]
    public void A_card_that_another_replaces_as_it_is_drawn_is_still_the_one_meant()
    {
        var lasting = Buff("持续替换卡牌", $"bForever=True originalCardID={Blow} destinationCardID={Tool}");
        var (draw, mark) = (Buff("抽指定卡", $"skillId={Blow}"), Buff("卡牌添加buff", $"buffId={Mark}"));
        BeginWithBuffs();
        Cards.DiscardAllHandCards(true, false, false, null);
        Give(lasting, Owner, Owner);
        Give(draw, Owner, Owner);
        Give(mark, Owner, Owner);
        var card = Assert.Single(In(Cards.hand));
        Assert.Equal((Tool, 1), (card.card!.skillCA!.id, Marks(card)));
    }

    [Theory]
    [InlineData("有指定Buff时添加属性", "buff", "attributeList")]
    [InlineData("效果修正", "targetBuffId", "attributeChangeList")]
    public void Two_buffs_that_run_out_together_leave_nothing(string kind, string follows, string rows)
    {
        var followed = Buff("持续效果", "durationFrame=2 levelMax=3 overlayType=NotChange", Rows("attributeChangeList", "attributeType=Def numberType=Number value_SN=1 level=1"));
        var follower = Buff(kind, $"durationFrame=2 {follows}={followed}", Rows(rows, "attributeType=Luck numberType=Number value_SN=50000 level=1"));
        BeginWithBuffs();
        var before = Hero.property.GetValueSN("Luck");
        Give(followed, Hero);
        Give(follower, Hero);
        Assert.Equal(before + 5 * One, Hero.property.GetValueSN("Luck"));
        StepBuffs(Hero, 3);
        // Another buff starts before the ended ones are removed.
        Give(followed, Hero);
        StepBuffs(Hero);
        Assert.Equal(before, Hero.property.GetValueSN("Luck"));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void Buffs_that_follow_each_other_come_to_the_same_level(int count)
    {
        var first = Mark + 1;
        for (var index = 0; index < count; index++)
            Buff("效果修正", $"bForever=True level={index + 1} levelMax={index + 1} targetBuffId={first + ((index + 1) % count)} isSameAttribute=True",
                Rows("attributeChangeList", "attributeType=Luck numberType=Number value_SN=50000 level=1"));
        BeginWithBuffs();
        var before = Hero.property.GetValueSN("Luck");
        for (var index = 0; index < count; index++)
            Give(first + index, Hero);
        Assert.All(Enumerable.Range(first, count), id => Assert.Equal(1, Hero.buffSystem.GetBuffLevel(id)));
        Assert.Equal(before + count * 5 * One, Hero.property.GetValueSN("Luck"));
    }

    [Theory]
    [InlineData("昏迷", "durationFrame=9")]
    [InlineData("切换控制器", "controllerId=10300900")]
    [InlineData("变形术", "durationFrame=9 list=<_item><targetCreatureId>10000900</targetCreatureId></_item>")]
    public void An_action_may_begin_with_what_ends_it(string kind, string values)
    {
        var other = Buff(kind, values);
        BeginWithBuffs();
        var action = Hero.GetAction(Skill);
        action.startBuffs.AddRange([new(other, 1), new(Mark, 1)]);
        Hero.ChangeAction(action, true);
        Assert.Equal((true, false, 1), (action.isRecycled, Hero.currentAction!.isRecycled, Marks(Hero)));
        Step(60);
        Assert.True(Hero.isAlive);
    }

    [Fact]
    public void Who_gets_another_mind_on_the_way_still_arrives()
    {
        var other = Buff("切换控制器", "controllerId=10300900");
        BeginWithBuffs();
        Hero.controller!.SetTeamDisSN(One);
        Hero.controller.SetOrder(ControllerBase.Order.MoveTo, Hero.x_SN + 2 * One, 0);
        Give(other, Hero);
        Assert.Equal((One, false), (Hero.controller.teamDis_SN, Hero.controller.isArriveOrderDest));
    }

    [Fact]
    public void Who_leaves_in_another_form_begins_nothing_new()
    {
        var form = Buff("变形术", "bForever=True list=<_item><targetCreatureId>10000900</targetCreatureId></_item>");
        BeginWithBuffs();
        Give(form, Hero);
        Hero.Recycle();
        Assert.Null(Hero.currentAction);
    }

    [Fact]
    public void The_card_of_a_fallen_leader_stays_locked()
    {
        var ban = Buff("禁用队长技", "bForever=True");
        BeginWithBuffs();
        Cards.SetLeaderCardEnable(true);
        var held = Lay(ban, Team);
        Owner.Dead();
        Step(1);
        held.Dispel(1, true);
        Assert.False(Cards.isLeaderCardEnable);
    }

    [Fact]
    public void The_leaders_card_is_locked_until_the_last_ban_ends()
    {
        var bans = new[] { Buff("禁用队长技", "bForever=True"), Buff("禁用队长技", "bForever=True") };
        BeginWithBuffs();
        Cards.SetLeaderCardEnable(true);
        var held = bans.Select(ban => Lay(ban, Team)).ToArray();
        Assert.Equal([false, true], held.Select(static ban =>
        {
            ban.Dispel(1, true);
            return Cards.isLeaderCardEnable;
        }));
    }

    [Fact]
    public void A_leaders_card_that_is_charged_during_a_ban_gives_its_buff_once_afterwards()
    {
        var ban = Buff("禁用队长技", "bForever=True");
        BeginWithBuffs();
        Cards.leaderCard!.card!.skillCA!.leaderCardEnableBuffId.id = Mark;
        Cards.SetLeaderCardEnable(false);
        var held = Lay(ban, Team);
        Cards.SetLeaderCardEnable(true);
        Assert.Equal(0, Marks(Owner));
        held.Dispel(1, true);
        Assert.Equal(1, Marks(Owner));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_action_gives_buffs_to_whom_it_hits_after_its_end_too_and_one_may_end_it(bool isOver)
    {
        var gift = Buff("计算自定义数据", "formulaStr=1");
        BeginWithBuffs();
        var action = Hero.GetAction(Skill);
        Hero.ChangeAction(action, true);
        action.AddHitBuffAfterDamage(gift);
        var numbers = action.snapshot!;
        if (isOver)
        {
            numbers = Partner.Factory<SnapshotFactory>().NewSnapshot();
            numbers.Clone(action.snapshot!, true);
            End();
            // Another unit may use the same action by now.
            Assert.Same(action, Foe.GetAction(Skill));
        }
        var given = 0;
        Events.AddListener<BuffBase>(Enum_Event.OnBuffTrigger, buff =>
        {
            if (buff.ca.id != gift)
                return;
            given++;
            End();
        });
        Foe.AddBuff(Partner.Factory<BuffFactory>().Produce(Hit, Hero, numbers, action, Foe, default, false, 1, -1)!);
        Assert.Equal(1, given);

        void End()
        {
            Hero.ChangeAction(Enum_Unit.BaseAction.Stand, true);
            OEF.Instance.RecycleProducts();
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_is_called_back_before_the_end_is_there_once(bool isByLastBuff)
    {
        var last = Buff("持续效果", "bForever=True", Rows("dispelEffectList", $"buffId={Buff("复活")} targetType=Owner"));
        BeginWithBuffs();
        if (isByLastBuff)
            Give(last, Owner, Team.roleList[1]);
        Owner.Dead();
        if (!isByLastBuff)
            Owner.Revive();
        Step(60);
        Assert.True(Owner.isAlive && !Owner.isReady2Recycle);
        Assert.Single(Units.GetUnitList((int)Enum_Unit.SelfMask.Team1), Owner);
    }

    [Fact]
    public void A_card_thrown_away_goes_as_what_its_buff_makes_of_it()
    {
        var change = Buff("替换指定卡牌", $"destinationCardID={Tool}");
        BeginWithBuffs();
        Cards.DiscardAllHandCards(false, false, false, null);
        var card = Draw(Blow);
        card.card!.Discard(true, false, false, Make(change, card));
        Assert.Equal((0, Enum_Cards.CardViewState.InGrave), (Cards.GetHandCardNum(), card.state));
        Assert.Contains(card, In(Cards.graveyard));
    }

    [Fact]
    public void A_card_thrown_away_before_its_play_is_not_played()
    {
        var discard = Buff("随机弃掉手牌", "cardNum=9");
        var answer = Buff("卡牌触发-使用卡牌之前", $"bForever=True buffId={discard} cooldownFrame=0");
        BeginWithBuffs();
        var card = Draw(Blow);
        Give(answer, Owner, Owner);
        var played = 0;
        Events.AddListener<CardProperty>(Enum_Event.AfterUseCard, _ => played++);
        Team.MaxCost();
        var energy = Team.Cost_SN;
        Team.UseCard(card, null, 0, 0, false, true, true);
        Assert.Equal((0, 1, energy), (played, In(Cards.graveyard).Count(other => other == card), Team.Cost_SN));
    }

    [Fact]
    public void Hurried_buffs_may_end_the_card_that_has_them()
    {
        var end = Buff("销毁指定单位卡牌", $"unitId={First} isIncludeHand=True");
        var dot = Buff("周期效果", "intervalFrame=15 durationFrame=45", Rows("dotEffectList", $"targetType=Owner buffId={end}", $"targetType=Owner buffId={Mark}"));
        var fast = Buff("周期效果立即生效", $"durationFrame=100 intarval=1 buffFO={dot}");
        BeginWithBuffs();
        var card = Draw(Blow);
        Give(dot, card, Owner);
        Give(dot, card, Owner);
        Give(fast, card, Owner);
        card.buffSystem.UpdateBuff();
        Assert.Equal((true, 0), (card.isRecycled, Cards.GetHandCardNum()));
    }

    [Fact]
    public void Cards_that_play_themselves_are_played_once_and_only_from_where_they_lay()
    {
        var discard = Buff("随机弃掉手牌", "cardNum=1");
        Write(Blow, $"<startBuffId>{discard}</startBuffId><atkAreaType>Self</atkAreaType>");
        var play = Buff("自动使用卡牌", "isContainHand=True");
        BeginWithBuffs();
        Cards.DiscardAllHandCards(false, false, false, null);
        var hand = new[] { Draw(Blow), Draw(Blow), Draw(Blow), Draw(Blow) };
        var played = new List<CardProperty>();
        Events.AddListener<CardProperty>(Enum_Event.AfterUseCard, played.Add);
        Values.SetTargetCard(hand[0].card, -1);
        Give(play, Owner, Owner);
        Assert.Equal((2, 2, 0), (played.Count, played.Distinct().Count(), Cards.GetHandCardNum()));
    }

    [Fact]
    public void A_card_that_is_to_end_in_the_hand_ends_wherever_it_has_gone()
    {
        var discard = Buff("随机弃掉手牌", "cardNum=9");
        var end = Buff("进入手牌销毁", "bForever=True cantBeDispelled=True");
        Write(Blow, $"<inhandOverBuffId>{discard}</inhandOverBuffId>");
        BeginWithBuffs();
        var card = Make(Blow);
        Give(end, card, Owner);
        Cards.InHandStart();
        Cards.DealNewCard(card, Enum_Cards.CardPositionType.Hand, false);
        Cards.InHandOver();
        Assert.True(card.isRecycled);
        Assert.DoesNotContain(card, In(Cards.graveyard));
    }

    [Fact]
    public void A_card_that_an_earlier_one_took_along_does_not_go_twice()
    {
        var all = Buff("摧毁指定Tag卡牌", "isIncludeHand=True cardNumRate_SN=990000 targetType=Everyone");
        var discard = Buff("随机弃掉手牌", $"cardNum=9 buffId={all} tag=gone");
        var destroy = Buff("摧毁指定Tag卡牌", $"isIncludeHand=True cardNumRate_SN=990000 targetType=Everyone buffId={discard}");
        BeginWithBuffs();
        var told = new List<int>();
        Events.AddListener<Card, bool, bool>(Enum_Event.DiscardCard, (card, _, _) => told.Add(card.cardProperty!.cardUniqueId));
        Events.AddListener<CardProperty>(Enum_Event.ExiledCard, card => told.Add(card.cardUniqueId));
        foreach (var buff in new[] { discard, destroy })
        {
            Draw(Blow);
            Draw(Tool);
            Give(buff, Owner, Owner);
            Assert.Equal(0, Cards.GetHandCardNum());
        }
        Assert.Equal(told.Distinct(), told);
    }

    [Fact]
    public void A_card_for_one_use_ends_when_it_is_discarded_from_the_deck()
    {
        var discard = Buff("弃除指定位置牌库卡", "");
        BeginWithBuffs();
        var card = Make(Tool);
        card.card!.SetCardType("UseOnce");
        Cards.AddCardToLibrary(card, false);
        Give(discard, Owner, Owner);
        Assert.True(card.isRecycled);
    }

    [Fact]
    public void A_whole_hand_by_tags_goes_before_what_follows()
    {
        var discard = Buff("弃除指定标签手牌", $"cardNum=9 isDiscardOther=True buffId={Mark}");
        BeginWithBuffs();
        Cards.DiscardAllHandCards(true, false, false, null);
        Draw(Blow);
        Draw(Tool);
        var left = new List<int>();
        Events.AddListener<BuffBase>(Enum_Event.OnBuffTrigger, buff => left.Add(buff.ca.id == Mark ? Cards.GetHandCardNum() : -1));
        Give(discard, Owner, Owner);
        Assert.Equal((0, 2), (left.Max(), Marks(Owner)));
    }
}

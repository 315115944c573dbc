namespace Game.Tests.battle.buffs;

public sealed class CardTriggerTests : BuffTest
{
    [Theory]
    [InlineData("卡牌触发-连续使用相同卡牌", "AABAAA", "000001")]
    [InlineData("卡牌触发-连续使用相同卡牌", "AAAAAA", "001001")]
    [InlineData("卡牌触发-连续使用指定tag卡牌", "AABAAA", "000001")]
    public void Cards_in_a_row_are_counted(string kind, string played, string answers)
    {
        Write(Blow, "<tagList><_item><tagId>1</tagId></_item></tagList>");
        var trigger = Buff(kind, $"bForever=True buffId={Mark} cooldownFrame=0 count_SN=30000", Rows("tagList", "tagId=1"));
        BeginWithBuffs();
        Give(trigger, Hero);
        var cards = new Dictionary<char, CardProperty> { ['A'] = Make(Blow), ['B'] = Make(Tool) };
        Assert.Equal(answers, string.Concat(played.Select(card => Answers(Enum_Event.AfterUseCard, cards[card]) ? 1 : 0)));
    }

    [Fact]
    public void The_card_that_was_seen_last_does_not_count()
    {
        var trigger = Buff("卡牌触发-使用卡牌", $"bForever=True buffId={Mark} cooldownFrame=0");
        var leaders = Buff("卡牌触发-使用卡牌", $"bForever=True buffId={Mark} cooldownFrame=0 isLeaderCard=True");
        BeginWithBuffs();
        var (one, other) = (Draw(Blow), Draw(Tool));
        Values.actionData!.SetSourceCard(one.card);
        Give(trigger, Hero);
        Assert.Equal((false, true), (Answers(Enum_Event.AfterUseCard, one), Answers(Enum_Event.AfterUseCard, other)));
        Hero.buffSystem.GetSpecifiedBuff(trigger)!.Dispel(1, true);
        Give(leaders, Hero);
        Assert.Equal((false, true), (Answers(Enum_Event.AfterUseCard, other), Answers(Enum_Event.AfterUseCard, Cards.leaderCard!)));
    }

    [Fact]
    public void An_answer_knows_the_card()
    {
        var color = Buff("判断卡牌是自己的");
        var trigger = Buff("卡牌触发-进入手牌", $"bForever=True buffId={color} isIgnoreDeadCard=True cooldownFrame=0");
        BeginWithBuffs();
        Give(trigger, Hero);
        var seen = new List<Card?>();
        Events.AddListener<BuffBase>(Enum_Event.OnBuffTrigger, buff => seen.Add(buff.snapshot?.targetCard));
        var card = Draw(Blow);
        Assert.Same(card.card, Assert.Single(seen));
        Owner.isAlive = false;
        Draw(Blow);
        Assert.Single(seen);
        Owner.isAlive = true;
    }

    [Theory]
    [InlineData("", true, false, 1)]
    [InlineData("", false, true, 1)]
    [InlineData("", false, false, 0)]
    [InlineData("isIncludeSkill=False", false, false, 1)]
    [InlineData("isIncludeSkill=False", true, false, 0)]
    public void Discards_count_by_how_they_came(string values, bool isSkill, bool isButton, int answers)
    {
        var trigger = Buff("卡牌触发-弃牌", $"bForever=True buffId={Mark} {values}");
        BeginWithBuffs();
        Give(trigger, Hero);
        Events.Broadcast(Enum_Event.DiscardCard, Make(Blow).card!, isSkill, isButton);
        Assert.Equal(answers, Marks(Hero));
    }

    [Fact]
    public void Several_of_a_card_in_the_hand_are_noticed()
    {
        var trigger = Buff("卡牌触发-监测进手相同牌", $"bForever=True buffId={Mark} judgeType=Greater handCount=1 cooldownFrame=0");
        BeginWithBuffs();
        Cards.DiscardAllHandCards(true, false, false, null!);
        Give(trigger, Team.roleList[0]);
        Draw(Blow);
        Draw(Tool);
        Assert.Equal(0, Marks(Owner));
        Draw(Blow);
        Assert.Equal(1, Marks(Owner));
    }

    private bool Answers(Enum_Event happens, CardProperty card)
    {
        var before = Marks(Hero);
        Events.Broadcast(happens, card);
        return Marks(Hero) > before;
    }
}

namespace Game.Tests.battle.buffs;

/// <summary>One thing happens in the middle of another.</summary>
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
        // What comes too late for it doesn't wait for its next life.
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
        // Another one begins before those that have ended are gone.
        Give(followed, Hero);
        StepBuffs(Hero);
        Assert.Equal(before, Hero.property.GetValueSN("Luck"));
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

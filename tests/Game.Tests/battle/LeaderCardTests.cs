namespace Game.Tests.battle;

public sealed class LeaderCardTests : CardTest
{
    private const int Tag = 12600900;

    [Fact]
    public void The_leaders_card_charges_plays_and_charges_again()
    {
        BeginLeader("使用卡牌次数", "<progressMax>2</progressMax>");
        var leader = Cards.GetCardPropertyByHandIndex(99)!;
        Assert.Same(leader, Cards.leaderCard);
        Pass(Rules.leaderCardBaseCDFrame);
        Play(1);
        Assert.Equal((0.5f, false), (Cards.GetLeaderCardProgressPercent(), leader.card!.IsReady()));
        Play(1);
        Assert.True(leader.card.IsReady());
        Team.UseCard(99, null, 0, 0);
        Assert.Equal((0f, false, false), (Cards.GetLeaderCardProgressPercent(), Cards.isLeaderCardEnable, leader.isRecycled));
        // The waiting time of every leader's card must have passed when a condition reports.
        Play(3);
        Assert.False(Cards.isLeaderCardEnable);
        Pass(Rules.leaderCardBaseCDFrame);
        Play(1);
        Assert.True(Cards.isLeaderCardEnable);
        // A card for one use doesn't come back.
        leader.card.SetCardType("UseOnce");
        Team.UseCard(99, null, 0, 0);
        Battle.OrderFullLeaderProgress();
        Assert.False(Cards.isLeaderCardEnable);
        Owner.isAlive = false;
        Assert.Equal(0, Cards.GetLeaderCardProgressPercent());
    }

    [Fact]
    public void A_lesson_charges_at_once_unless_charging_is_forbidden()
    {
        BeginLeader("等待秒数", "<progressMax>3</progressMax>");
        Cards.BuffBanProgressing(false);
        Battle.OrderFullLeaderProgress();
        Assert.False(Cards.isLeaderCardEnable);
        Cards.BuffBanProgressing(true);
        Battle.OrderFullLeaderProgress();
        Assert.True(Cards.isLeaderCardEnable);
        Cards.RemoveCardsByOwner(Owner);
        Assert.False(Cards.isLeaderCardEnable);
    }

    [Fact]
    public void A_leader_who_comes_back_has_the_card_again_wherever_in_the_line_up()
    {
        BeginLeader("等待秒数", "<progressMax>3</progressMax>");
        var leader = Owner;
        Team.roleList.Reverse();
        foreach (var revive in new Action[] { () => Team.Revive(leader), leader.Revive })
        {
            Cards.RemoveCardsByOwner(leader);
            leader.isAlive = false;
            revive();
            Battle.OrderFullLeaderProgress();
            Assert.True(Cards.isLeaderCardEnable);
        }
    }

    [Fact]
    public void Seconds_have_sixty_one_frames()
    {
        BeginLeader("等待秒数", "<progressMax>3</progressMax>");
        Cards.SetLeaderCardCondition();
        var start = Battle.GetBattleFrame();
        var points = new List<int>();
        Events.AddListener<bool>(Enum_Event.LeaderChargeOver, _ => points.Add(Battle.GetBattleFrame() - start));
        Step(250);
        Assert.Equal([183, 244], points);
    }

    [Theory]
    [InlineData("使用卡牌次数", "<progressMax>3</progressMax><isContinuous>True</isContinuous><cardId>10600901</cardId>", "play play other play play play", true)]
    [InlineData("使用卡牌次数", "<progressMax>3</progressMax><isContinuous>True</isContinuous><cardId>10600901</cardId>", "play play other play play", false)]
    [InlineData("使用卡牌次数", "<progressMax>1</progressMax><condition>Less</condition><cost_SN>20000</cost_SN>", "play", false)]
    [InlineData("使用卡牌次数", "<progressMax>1</progressMax><condition>Less</condition><cost_SN>20000</cost_SN>", "other", true)]
    [InlineData("手动弃牌次数", "<progressMax>2</progressMax>", "button button", true)]
    [InlineData("弃除指定Tag卡牌", "<progressMax>1</progressMax><tagList><_item><tagId>12600900</tagId></_item></tagList>", "discard", false)]
    [InlineData("弃除指定Tag卡牌", "<progressMax>1</progressMax><tagList><_item><tagId>12600900</tagId></_item></tagList>", "discardTagged", true)]
    [InlineData("使用指定Tag卡牌", "<progressMax>4</progressMax><progAddNum>2</progAddNum>", "play play", true)]
    [InlineData("累计消耗费用", "<progressMax>4</progressMax>", "play play", true)]
    [InlineData("累计消耗费用", "<progressMax>5</progressMax>", "play play", false)]
    [InlineData("当前可用费用", "<progressMax>5</progressMax>", "energy", true)]
    [InlineData("当前可用费用", "<progressMax>5</progressMax>", "energy play play play play", false)]
    [InlineData("累计入手卡牌数量", "<progressMax>1</progressMax>", "create", false)]
    [InlineData("累计入手卡牌数量", "<progressMax>1</progressMax>", "draw", true)]
    [InlineData("生成符合条件的卡牌数量", "<progressMax>1</progressMax>", "create", true)]
    [InlineData("洗牌次数", "<progressMax>1</progressMax>", "shuffle", true)]
    [InlineData("符合筛选条件的单位死亡", "<progressMax>1</progressMax><targetType>Enemy</targetType>", "kill", true)]
    [InlineData("符合筛选条件的单位死亡", "<progressMax>1</progressMax><targetType>AllyExceptSelf</targetType>", "kill", false)]
    [InlineData("治疗符合条件的单位", "<progressMax>1</progressMax><targetType>Self</targetType>", "heal", true)]
    [InlineData("友军护盾吸收", "<progressMax>30</progressMax>", "absorb", true)]
    [InlineData("卡牌数量满足条件", "<progressMax>1</progressMax><isIncludeHand>True</isIncludeHand><cardNum>1</cardNum>", "create create wait", true)]
    [InlineData("不可使用", "", "play button shuffle", false)]
    [InlineData("不可使用", "", "add", true)]
    public void Each_condition_counts_its_own(string kind, string more, string deeds, bool isCharged)
    {
        Write(Tool);
        BeginLeader(kind, more);
        Cards.DiscardAllHandCards(true, false, false, null);
        Cards.SetLeaderCardCondition();
        Pass(Rules.leaderCardBaseCDFrame);
        foreach (var deed in deeds.Split(' '))
            Do(deed);
        Assert.Equal(isCharged, Cards.isLeaderCardEnable);
    }

    private static void Do(string deed)
    {
        switch (deed)
        {
            case "play":
                Play(1);
                break;
            case "other":
                Team.UseCard(Draw(Tool), null, 0, 0, false, true, true);
                break;
            case "button":
                Team.BtnDiscardClickCallBack();
                break;
            case "discard" or "discardTagged":
                var thrown = Draw(Tool).card!;
                if (deed != "discard")
                    thrown.CloneCardTag([new() { tagId = new() { id = Tag } }]);
                thrown.Discard(true, false, false, null);
                break;
            case "energy":
                Team.AddCost(20 * One, false, false);
                break;
            case "create":
                Draw(Tool);
                break;
            case "draw":
                Cards.DrawCard(1, false, true);
                break;
            case "shuffle":
                Cards.ShuffleCards(false);
                break;
            case "kill":
                Place(50, Enum_Unit.Side.Team2).Dead();
                break;
            case "heal":
                Events.Broadcast(Enum_Event.OnHeal, Owner);
                break;
            case "absorb":
                Events.Broadcast(Enum_Event.ShieldAbsorb, Team.roleList[1] as Unit, 30);
                break;
            case "wait":
                Step(10);
                break;
            case "add":
                Events.Broadcast(Enum_Event.LeaderAddProcessById, -1, 0);
                break;
        }
    }

    private void BeginLeader(string kind, string more)
    {
        WriteConfig("LeaderCardConditionFactory", $"<item id='10800900' idCN='charge'><mod>{kind}</mod>{more}</item>");
        BeginCards(blows: 20, conditions: "<_item><leaderCardConditionFO>10800900</leaderCardConditionFO></_item>");
        Team.property.SetAttributeBase(30 * One, "HandCardMax", "Number");
        Team.SetCostMax(12 * One);
        Team.MaxCost();
    }

    private static void Play(int times)
    {
        for (; times > 0; times--)
            Team.UseCard(Draw(Blow), null, 0, 0, false, true, true);
    }

    private static void Pass(int frames)
    {
        for (; frames > 0; frames--)
            Cards.Update();
    }
}

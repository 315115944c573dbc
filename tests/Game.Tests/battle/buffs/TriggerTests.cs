namespace Game.Tests.battle.buffs;

public sealed class TriggerTests : BuffTest
{
    [Fact]
    public void A_trigger_answers_once_in_its_pause_and_stops_with_its_end()
    {
        var often = Trigger("触发-洗牌", "cooldownFrame=0");
        var seldom = Trigger("触发-洗牌", "cooldownFrame=3");
        BeginWithBuffs();
        Give(often, Hero);
        Give(seldom, Foe);
        Tell(2);
        Assert.Equal((2, 1), (Marks(Hero), Marks(Foe)));
        StepBuffs(Foe, 2);
        Tell(1);
        StepBuffs(Foe);
        Assert.Equal((3, 1), (Marks(Hero), Marks(Foe)));
        Tell(1);
        Assert.Equal((4, 2), (Marks(Hero), Marks(Foe)));
        Hero.buffSystem.GetSpecifiedBuff(often)!.Dispel(1, true);
        Foe.buffSystem.Clear();
        Tell(1);
        Assert.Equal((4, 0, false), (Marks(Hero), Marks(Foe), Events.HasListeners(Enum_Event.CardShuffle)));
        // A reused buff has no cooldown left from its last use.
        Step(1);
        Give(seldom, Foe);
        Tell(1);
        Assert.Equal(1, Marks(Foe));

        void Tell(int times)
        {
            for (var time = 0; time < times; time++)
                Events.Broadcast(Enum_Event.CardShuffle);
        }
    }

    [Fact]
    public void An_answer_has_the_owners_numbers_of_then_or_of_before()
    {
        var answer = Buff("计算自定义数据", "formulaStr=1");
        var triggers = new[] { "True", "False" }.Select(isFresh => Buff("触发-洗牌", $"bForever=True isRefreshSnapshot={isFresh} buffId={answer}")).ToArray();
        BeginWithBuffs();
        var seen = new List<long>();
        Events.AddListener<BuffBase>(Enum_Event.OnBuffTrigger, buff => seen.Add(buff.ca.id == answer ? buff.snapshot!.GetValueSN("Atk", false) : 0));
        Values.SetAttributeBase(5 * One, "Atk", "Number");
        foreach (var trigger in triggers)
            Give(trigger, Hero);
        Hero.property.SetAttributeBase(9 * One, "Atk", "Number");
        Hero.property.handleSnapshot();
        Events.Broadcast(Enum_Event.CardShuffle);
        Assert.Equal([9 * One, 5 * One], seen.Where(value => value > 0));
    }

    // The holder is on the player's side: it, a friend, the foe it aims at, and another foe.
    [Theory]
    [InlineData("Ally", true, true, false, false)]
    [InlineData("AllyExceptSelf", false, true, false, false)]
    [InlineData("Self", true, false, false, false)]
    [InlineData("Enemy", false, false, true, true)]
    [InlineData("EnemyExceptSelf", false, false, false, true)]
    [InlineData("ExceptSelf", false, true, true, true)]
    [InlineData("Every", true, true, true, true)]
    [InlineData("OnlyTeam1", true, true, false, false)]
    [InlineData("OnlyTeam2", false, false, true, true)]
    [InlineData("OnlyTeam3", false, false, false, false)]
    [InlineData("Leader", false, false, false, false)]
    public void Triggers_choose_among_units(string side, params bool[] counts)
    {
        var trigger = Trigger("战斗触发-失去护盾", $"cooldownFrame=0 side={side}");
        BeginWithBuffs();
        Unit[] units = [Hero, Place(1), Foe, Place(5, Enum_Unit.Side.Team2)];
        Hero.currentAction!.SetTarget(Foe, 0, 0, 0);
        Give(trigger, Hero);
        Assert.Equal(counts, units.Select(unit => Answers(() => Events.Broadcast(Enum_Event.LoseShield, unit))));
        Give(trigger, Team);
        Events.Broadcast(Enum_Event.LoseShield, Hero);
        Assert.Equal(0, Marks(Team));
    }

    [Theory]
    [InlineData("战斗触发-战斗费用变动", "judgeType=Less cost_SN=30000", 20000, true)]
    [InlineData("战斗触发-战斗费用变动", "judgeType=Equal cost_SN=30000", 20000, false)]
    [InlineData("战斗触发-战斗费用变动", "judgeType=All cost_SN=10000", 20000, true)]
    public void Triggers_compare_energy(string kind, string values, long energySN, bool answers)
    {
        var trigger = Trigger(kind, values);
        BeginWithBuffs();
        Give(trigger, Foe);
        Events.Broadcast(Enum_Event.AdjustBattleCost, energySN);
        Assert.Equal(answers ? 1 : 0, Marks(Foe));
    }

    [Theory]
    [InlineData("judgeType=Greater judgeLevel=0", "1 1 1 0 0")]
    [InlineData("judgeType=Less judgeLevel=1", "0 0 0 0 1")]
    [InlineData("judgeType=Equal judgeLevel=2", "0 1 0 0 0")]
    [InlineData("judgeType=All judgeLevel=2", "0 0 0 0 0")]
    public void Triggers_watch_the_levels_of_a_buff(string values, string answers)
    {
        var watched = Buff("持续效果", "bForever=True levelMax=3 overlayType=NotChange");
        var trigger = Trigger("战斗触发-Buff层级改变", $"cooldownFrame=0 side=Enemy judgeBuffId={watched} {values}");
        BeginWithBuffs();
        Give(trigger, Hero);
        Give(watched, Hero);
        Assert.Equal(0, Marks(Hero));
        var steps = new List<bool>();
        for (var time = 0; time < 4; time++)
            steps.Add(Answers(() => Give(watched, Foe)));
        steps.Add(Answers(() => Foe.Dispel(watched, 9, true)));
        Assert.Equal(answers, string.Join(' ', steps.Select(step => step ? 1 : 0)));
    }

    [Fact]
    public void The_fallen_of_a_side_are_counted()
    {
        var third = Trigger("战斗触发-单位死亡", "side=Team2 deadCount=3");
        var never = Trigger("战斗触发-单位死亡", "side=Team2 deadCount=0");
        var others = Trigger("战斗触发-阵营单位死亡", "camp=ExceptSelf cooldownFrame=0");
        BeginWithBuffs();
        Give(third, Hero);
        Give(never, Hero);
        Assert.Equal("000010000", string.Concat(Enumerable.Range(0, 9).Select(time => Answers(() => Events.Broadcast(Enum_Event.UnregUnit, time % 2 == 0 ? Foe : Hero)) ? 1 : 0)));
        Give(others, Foe);
        Events.Broadcast(Enum_Event.UnregUnit, Foe);
        Events.Broadcast(Enum_Event.UnregUnit, Hero);
        Assert.Equal(1, Marks(Foe));
    }

    [Fact]
    public void Somebody_who_falls_is_counted_once_though_the_body_goes_later()
    {
        var each = Trigger("战斗触发-单位死亡", "side=Team2 deadCount=1 cooldownFrame=0");
        BeginWithBuffs();
        Give(each, Hero);
        Place(5, Enum_Unit.Side.Team2);
        Foe.Dead();
        for (var frame = 0; frame < 100 && !Foe.isRecycled; frame++)
            Step(1);
        Assert.Equal((true, 1), (Foe.isRecycled, Marks(Hero)));
    }

    [Fact]
    public void A_buff_is_kept_for_as_long_as_somebody_is_stunned()
    {
        var trigger = Trigger("战斗触发-特殊效果", "specialEffect=DotSourceUp cooldownFrame=0");
        var watched = Buff("设置周期buff属性", "durationFrame=1");
        BeginWithBuffs();
        Give(trigger, Hero);
        Give(watched, Foe);
        Assert.Equal(1, Marks(Hero));
        StepBuffs(Foe, 3);
        Assert.Equal(0, Marks(Hero));
    }

    [Fact]
    public void A_buff_answers_another_one_later_and_one_at_a_time()
    {
        var asked = Buff("计算自定义数据", "formulaStr=1");
        var later = Buff("重置周期", $"bForever=True targetBuff={asked} frame=3 backtrackBuff={Mark}");
        BeginWithBuffs();
        Give(later, Foe, Hero);
        var frames = new List<int>();
        for (var frame = 1; frame <= 10; frame++)
        {
            if (frame is 1 or 4)
                for (var time = 0; time < (frame == 1 ? 2 : 1); time++)
                    Give(asked, Foe);
            if (Answers(() => StepBuffs(Foe)))
                frames.Add(frame);
        }
        Assert.Equal([3, 4, 6], frames);
    }

    [Fact]
    public void A_buff_comes_and_goes_with_the_weather()
    {
        var buff = Buff("天气变化", $"bForever=True weatherId=12800900 buffId={Mark}");
        var zone = Buff("天气触发-指定天气", $"bForever=True env=5 addEnvBuff={Mark}");
        WriteConfig("WeatherFactory", string.Concat(Enumerable.Range(12800900, 2).Select(id => $"<item id='{id}' idCN='{id}'><mod>只加BUFF</mod></item>")));
        BeginWithBuffs();
        var weather = Partner.Manager<WeatherManager>();
        Give(buff, Owner);
        Give(buff, Foe);
        weather.ChangeWeather(12800900, 1, 100);
        Assert.Equal((1, 0), (Marks(Owner), Marks(Foe)));
        weather.ChangeWeather(12800901, 1, 100);
        Assert.Equal(0, Marks(Owner));
        Give(zone, Foe);
        foreach (var id in new[] { 5, 5, 6 })
            Events.Broadcast(Enum_Event.OnEnvTrigger, id, true);
        Events.Broadcast(Enum_Event.OnEnvTrigger, 5, false);
        Assert.Equal(2, Marks(Foe));
    }

    [Fact]
    public void A_hand_that_can_be_thrown_away_again_is_told_once()
    {
        var trigger = Trigger("触发-弃牌按钮充能完成", "cooldownFrame=0");
        BeginWithBuffs();
        Team.property.SetAttributeBase(5 * One, "DiscardBtnCooldown", "Number");
        Team.SetDiscardCardsIntervalIndex(5);
        Step(1);
        Give(trigger, Hero);
        Step(3);
        Assert.Equal(0, Marks(Hero));
        Step(10);
        Assert.Equal(1, Marks(Hero));
    }

    private int Trigger(string kind, string values) => Buff(kind, $"bForever=True buffId={Mark} {values}");

    private bool Answers(Action happens)
    {
        var before = Marks(Hero);
        happens();
        return Marks(Hero) > before;
    }
}

using Game.Tests.hud;

namespace Game.Tests.story;

/// <summary>The first fight of a newcomer, who learns to play a card there.</summary>
public sealed class FirstFightTests() : HudTest(isNewcomer: true)
{
    private static bool IsHeld => OEF.Instance.isSysPause;

    private static void DragToLane(CardWithCost card)
    {
        Hand.MoveTo(card.Owner);
        Hand.Press();
        Hand.MoveTo(1100, 600);
        GameLoop.RunFor(0.2f);
        Hand.Release();
        GameLoop.RunFor(0.2f);
    }

    [Fact]
    public void The_battle_waits_until_the_shown_card_has_been_played()
    {
        RunUntil(() => IsHeld);
        GameLoop.RunFor(3);
        Assert.DoesNotContain(Hud.main.GetAllBelow<Label>(), static label => label.Text.Contains('\\'));
        Hand.Click(1100, 600);
        var (count, shown, other) = (Team.cardSystem.GetHandCardNum(), Hud.GetCard(0)!.item!, Hud.GetCard(1)!.item!);
        Assert.True(IsHeld);

        DragToLane(other);
        Assert.True(IsHeld);
        DragToLane(shown);
        Assert.False(IsHeld);
        Assert.Equal(count - 1, Team.cardSystem.GetHandCardNum());
        AssertNothingFailed();
    }

    [Fact]
    public void The_keyboard_turns_the_page_and_plays_the_card()
    {
        RunUntil(() => IsHeld);
        GameLoop.RunFor(3);
        var (count, shown) = (Team.cardSystem.GetHandCardNum(), Hud.GetCard(0)!.item!);
        Hand.Tap(Key.Return);
        GameLoop.RunFor(1);
        for (var presses = 0; PointerEvents.Selected?.Owner.IsUnder(shown.Owner) != true; presses++)
        {
            Assert.True(presses < 30, "Tab doesn't reach the card.");
            Hand.Tap(Key.Tab);
        }
        Hand.Tap(Key.Return);
        GameLoop.RunFor(0.2f);
        Assert.False(IsHeld);
        Assert.Equal(count - 1, Team.cardSystem.GetHandCardNum());
        AssertNothingFailed();
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Return_reads_on_before_it_plays_the_card_or_presses_the_button_with_the_focus(bool isCard)
    {
        RunUntil(() => IsHeld);
        var lessons = Partner.Manager<GuildanceManager>();
        lessons.ClearGuildance();
        if (isCard)
            Hud.GetCard(0)!.item!.Focus();
        else
            PointerEvents.Select(Node("Other/BtnConfig").Get<Button>());
        lessons.CreateGuildance(Partner.Factory<GuildanceFactory>().GetCA<GuildanceCA>("第三课/换牌")!.id);
        RunUntil(() => IsHeld);
        GameLoop.RunFor(4);
        Battle.AddCost(Battle.GetMaxCostSN(1));
        var count = Team.cardSystem.GetHandCardNum();
        Hand.Tap(Key.Return);
        GameLoop.RunFor(0.2f);
        Assert.Equal((false, count), (IsHeld, Team.cardSystem.GetHandCardNum()));
        AssertNothingFailed();
    }

    [Fact]
    public void The_keyboard_stays_in_a_hand_that_was_empty_for_a_moment()
    {
        RunUntil(() => IsHeld);
        Partner.Manager<GuildanceManager>().ClearGuildance();
        Hand.Tap(Key.Tab);
        for (var presses = 0; Hud.GetCard(0)?.item is { } card; presses++)
        {
            Assert.True(presses < 30, "The hand is never empty.");
            Battle.AddCost(Battle.GetMaxCostSN(1));
            card.Focus();
            Hand.Tap(Key.Return);
            GameLoop.RunFor(0.3f);
        }
        RunUntil(() => Hud.GetCard(0) is not null && PointerEvents.Selected is not null);
        Assert.True(PointerEvents.Selected!.Owner.IsUnder(Hud.GetCard(0)!.item!.Owner));

        // A screen that lies over the hand for a while leaves it where it was.
        RunUntil(() => Hud.GetCard(1) is not null);
        Hud.GetCard(1)!.item!.Focus();
        var second = PointerEvents.Selected;
        Panels.Open("UI/Settings/Settings");
        GameLoop.RunFor(0.5f);
        Assert.Same(second, PointerEvents.Selected);
        AssertNothingFailed();
    }

    [Fact]
    public void After_a_pause_the_keyboard_goes_on_with_the_same_card()
    {
        RunUntil(() => IsHeld);
        Partner.Manager<GuildanceManager>().ClearGuildance();
        Hand.Tap(Key.Tab);
        Hud.GetCard(1)!.item!.Focus();
        var key = PointerEvents.Selected;
        Hand.Tap(Key.Escape);
        GameLoop.RunFor(1);
        Hand.Tap(Key.Return);
        GameLoop.RunFor(1);
        Assert.False(IsHeld);
        Assert.Same(key, PointerEvents.Sought);
    }

    [Theory]
    [InlineData("第一课/手牌")]
    [InlineData("第二课/抱成团了")]
    public void A_card_dragged_while_the_page_explains_it_can_be_played_on_the_next(string name)
    {
        RunUntil(() => IsHeld);
        var lessons = Partner.Manager<GuildanceManager>();
        lessons.ClearGuildance();
        lessons.CreateGuildance(Partner.Factory<GuildanceFactory>().GetCA<GuildanceCA>(name)!.id);
        RunUntil(() => IsHeld);
        var card = name == "第一课/手牌" ? Hud.GetCard(0)!.item! : Hud.main.Find("CardArea/Hand/LeaderCard")!.Get<LeaderCard>()!;
        DragToLane(card);
        GameLoop.RunFor(3);
        Hand.Click(1100, 600);
        GameLoop.RunFor(1);
        Assert.True(IsHeld);
        DragToLane(card);
        Assert.False(IsHeld);
        AssertNothingFailed();
    }

    [Theory]
    [InlineData("第一课/手牌", 75, false)]
    [InlineData("第二课/抱成团了", 100, false)]
    [InlineData("第一课/手牌", 75, true)]
    [InlineData("第二课/抱成团了", 100, true)]
    public void A_card_released_just_before_the_page_or_the_pause_menu_comes_is_played_first(string name, int steps, bool opensMenu)
    {
        RunUntil(() => IsHeld);
        var lessons = Partner.Manager<GuildanceManager>();
        lessons.ClearGuildance();
        Battle.OrderFullLeaderProgress();
        GameLoop.RunFor(0.5);
        CardWithCost Shown() => name == "第一课/手牌" ? Hud.GetCard(0)!.item! : Hud.main.Find("CardArea/Hand/LeaderCard")!.Get<LeaderCard>()!;
        var begin = CBus.Instance.currentFrame;
        lessons.CreateGuildance(Partner.Factory<GuildanceFactory>().GetCA<GuildanceCA>(name)!.id);
        Hand.MoveTo(Shown().Owner);
        Hand.Press();
        Hand.MoveTo(1100, 600);
        GameLoop.RunFor((begin + steps - CBus.Instance.currentFrame) * Clock.Step);
        Hand.Release();
        // In slow motion the battle takes it some steps later.
        Assert.True(Team.HasOperations);
        if (opensMenu)
        {
            Hud.BtnConfigClick();
            GameLoop.RunFor(3);
            Hand.Click(Panels.GetPanel("UI/Common/Prompt")!.Owner.Find("Group_Paper/Btn_Yes")!);
        }
        RunUntil(() => IsHeld);
        GameLoop.RunFor(3);
        Hand.Click(1100, 600);
        GameLoop.RunFor(1);
        Assert.True(IsHeld);
        DragToLane(Shown());
        Assert.False(IsHeld);
        AssertNothingFailed();
    }

    [Fact]
    public void A_page_that_asks_for_a_card_ends_when_there_is_none()
    {
        RunUntil(() => IsHeld);
        Team.cardSystem.DiscardAllHandCards(true, true, false, null);
        GameLoop.RunFor(3);
        Assert.True(IsHeld);
        Hand.Click(1100, 600);
        RunUntil(() => !IsHeld);
        Assert.DoesNotContain(Hud.guildanceTipsParent.Children, static box => box.Active);
        AssertNothingFailed();
    }

    [Fact]
    public void Cards_that_are_played_in_a_pause_cost_no_more_than_there_is()
    {
        RunUntil(() => IsHeld);
        Partner.Manager<GuildanceManager>().ClearGuildance();
        OEF.Instance.sysPause.Set(this, true);
        var (energy, hand) = (Team.Cost_SN, Enumerable.Range(0, Team.cardSystem.GetHandCardNum()).Select(static place => Hud.GetCard(place)!.item!).ToArray());
        var costs = hand.ToDictionary(static card => card.cardProperty!.cardUniqueId, static card => card.cardProperty!.GetCostSN(true));
        foreach (var card in hand)
            DragToLane(card);
        OEF.Instance.sysPause.Set(this, false);
        GameLoop.RunFor(Clock.Step * 5);
        var played = costs.Where(static card => Team.cardSystem.GetHandCardIndexByHandCardUniqueId(card.Key) < 0).ToArray();
        Assert.NotEmpty(played);
        Assert.InRange(played.Sum(static card => card.Value), 1, energy);
        Assert.True(costs.Values.Sum() > energy);
    }

    [Fact]
    public void Whoever_has_asked_for_a_new_hand_gets_no_lesson_about_it()
    {
        var lessons = Partner.Manager<GuildanceManager>();
        Action ask = static () => Lua("CommonTips.OpenDiscardTip()"), beginWave = static () => Partner.Manager<EventManager>().Broadcast(Enum_Event.BattleStatus_BattleStart);
        foreach (var step in new[] { ask, beginWave })
        {
            lessons.ClearGuildance();
            lessons.CreateGuildance(Partner.Factory<GuildanceFactory>().GetCA<GuildanceCA>("第三课/换牌")!.id);
            step();
            GameLoop.RunFor(0.1f);
            Assert.DoesNotContain(lessons.lastGuildanceList, static lesson => lesson.ca.idCN == "第三课/换牌");
            // It holds the fight.
            Panels.CloseTip("UI/Common/Prompt");
        }
        AssertNothingFailed();
    }

    [Fact]
    public void A_press_in_a_panel_above_a_page_doesnt_turn_it()
    {
        Panels.Open("UI/CardYardOnBattle/CardYard");
        RunUntil(() => IsHeld && Partner.Manager<GuildanceManager>().lastGuildanceList.Exists(static lesson => lesson.ca.idCN == "第一课/出牌"));
        GameLoop.RunFor(2);
        var page = Hud.guildanceTipsParent.Children[0].Find("context")!.Get<Label>()!.Text;
        Hand.Click(Panels.GetPanel("UI/CardYardOnBattle/CardYard")!.Owner.Find("Group_Window/Group_Tabs/Btn_Played")!);
        Hand.Tap(Key.Return);
        GameLoop.RunFor(2);
        Assert.Equal(page, Hud.guildanceTipsParent.Children[0].Find("context")!.Get<Label>()!.Text);
        // Nor does the second click of a double click that has closed the panel.
        Hand.Click(Panels.GetPanel("UI/CardYardOnBattle/CardYard")!.Owner.Find("Group_Window/Btn_Close")!);
        GameLoop.RunFor(0.3);
        Hand.Click();
        GameLoop.RunFor(2);
        Assert.Equal(page, Hud.guildanceTipsParent.Children[0].Find("context")!.Get<Label>()!.Text);
    }

    [Theory]
    [InlineData("Btn_Yes", true)]
    [InlineData("Btn_No", false)]
    public void Pictures_wait_until_the_player_ends_the_pause(string answer, bool goesOn)
    {
        RunUntil(() => IsHeld);
        var lessons = Partner.Manager<GuildanceManager>();
        lessons.ClearGuildance();
        lessons.CreateGuildance(Partner.Factory<GuildanceFactory>().GetCA<GuildanceCA>("习惯/灰蛾/打完了")!.id);
        Hand.Click(Hud.main.Find("Other/BtnConfig")!);
        GameLoop.RunFor(3);
        static bool AreShown() => Panels.GetPanel("UI/Battle/Tutorial/Battle_tutorial") is { Owner.Active: true };
        Assert.True(Panels.IsTipOpened("UI/Common/Prompt") && !AreShown());
        Hand.Click(Panels.GetPanel("UI/Common/Prompt")!.Owner.Find("Group_Paper/" + answer)!);
        GameLoop.RunFor(1);
        Assert.Equal(goesOn, AreShown());
        AssertNothingFailed();
    }
}

/// <summary>A newcomer who looks at the pause menu just before the fight begins.</summary>
public sealed class HesitantNewcomerTests() : HudTest(static () =>
{
    BeginFight(isNewcomer: true);
    RunUntil(static () => Partner.ManagerOrNone<BattleControlManager>() is { currentState: BattleControlManager.State.StartFightDelay });
    Hand.Click(Node("Other/BtnConfig"));
    GameLoop.RunFor(3);
    Hand.Click(Panels.GetPanel("UI/Common/Prompt")!.Owner.Find("Group_Paper/Btn_Yes")!);
})
{
    [Fact]
    public void The_first_lesson_waits_for_the_cards()
    {
        RunUntil(static () => OEF.Instance.isSysPause);
        Assert.True(Team.cardSystem.GetHandCardNum() > 0);
        AssertNothingFailed();
    }
}

/// <summary>A newcomer who has left an earlier fight after the first card, took the train, and stops at an adit.</summary>
public sealed class EarlyFightTests() : HudTest(static () => Lua("PlayerData.Enter('') PlayerData.See(20300001) Battles.Start(20100011)"))
{
    [Fact]
    public void Each_fight_teaches_to_play_a_card_until_one_is_won()
    {
        var lessons = Partner.Manager<GuildanceManager>();
        RunUntil(() => lessons.lastGuildanceList.Exists(static lesson => lesson.ca.idCN == "第一课/出牌"));
        // It also deals cards that are easy to understand.
        Assert.Equal("守住灯光", Hud.GetCard(1)!.item!.cardProperty!.card!.skillCA!.idCN);

        lessons.ClearGuildance();
        Lua("PlayerData.See(20300001) PlayerData.ServerData.won = { ['20100011'] = 'won' } Lessons.Expect() Lessons.Begin()");
        Partner.Manager<EventManager>().Broadcast(Enum_Event.BattleStatus_BattleStart);
        GameLoop.RunFor(0.1f);
        Assert.DoesNotContain(lessons.lastGuildanceList, static lesson => lesson.ca.idCN == "第一课/手牌");
    }
}

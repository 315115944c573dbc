namespace Game.Tests.hud;

public sealed class WidgetTests : HudTest
{
    [Fact]
    public void Energy_is_divided_into_its_units_and_may_grow_and_shrink()
    {
        var bar = Node("CardArea/EnergyBar").Get<EnergyBar>()!;
        var lines = Node("CardArea/EnergyBar/partitionLayer");
        bar.SetEnergyMax(12);
        Assert.Equal(11, lines.Children.Count(line => line.ActiveSelf));
        bar.SetEnergyMax(8);
        Assert.Equal(184 / 8f, bar.costWidth);
        Assert.Equal([-69, -46, -23, 0, 23, 46, 69], lines.Children.Where(line => line.ActiveSelf).Select(line => line.LocalPosition.x));
        bar.SetEnergyMax(1);
        Assert.DoesNotContain(lines.Children, line => line.ActiveSelf);
        Assert.Equal(184 + 200, Node("CardArea/EnergyBar/AboveBarEffect").Children[0].Rect!.Width);
        Node("CardArea/EnergyBarSub").Get<EnergyBarSub>()!.SetEnergy(7, 105, 0);
        Assert.Equal(("<sprite=7>", "<sprite=1><sprite=0><sprite=5>"), (TextOf("CardArea/EnergyBarSub/Cost"), TextOf("CardArea/EnergyBarSub/CostMax")));
    }

    [Fact]
    public void The_deck_grows_thinner_and_counts_the_seconds()
    {
        var node = Node("CardArea/Deck").Clone(Node("CardArea"));
        var deck = new Deck(node);
        foreach (var (count, shown) in new[] { (0, 0), (1, 1), (10, 2), (29, 3), (40, 4) })
        {
            deck.SetCardNum(count);
            Assert.Equal(shown, node.Find("ScaleUnit/Cards")!.Children.Count(card => card.ActiveSelf));
            Assert.Equal(count > 0, node.Find("CardNum")!.ActiveSelf);
        }
        deck.SetDrawCardCDPercent(0.5f, 180);
        Assert.Equal("1.5", node.Find("DrawCDNum")!.Get<Label>()!.Text);
        deck.SetDrawCardCDPercent(0, 180);
        Assert.False(node.Find("DrawCDNum")!.ActiveSelf);
    }

    [Fact]
    public void Cards_find_the_deck_and_a_lesson_its_light_once_the_window_is_upright()
    {
        var (deck, hand, cards) = (Node("CardArea/Deck"), Node("CardArea/Hand"), Node("CardArea/Hand/Cards"));
        Hud.SetScreenDark(cards, 300, 900, false, 0);
        var before = (Hud.deckPosition, Hud.guildanceMask.AnchoredPosition);
        Screen.WindowIs(960, 1280);
        GameLoop.RunFor(0.2f);
        var place = Hud.main.ToLocalPoint(cards.Position);
        Assert.Equal((deck.LocalPosition - hand.LocalPosition, new(place.x, place.y)), (Hud.deckPosition, Hud.guildanceMask.AnchoredPosition));
        Assert.NotEqual(before, (Hud.deckPosition, Hud.guildanceMask.AnchoredPosition));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_lesson_shows_a_card_until_a_click_or_until_it_leaves_the_hand(bool isDiscarded)
    {
        RunUntil(static () => Hud.GetCard(0) is { item.isTweening: false });
        var order = new OrderShowHandCard(new OrderShowHandCardCA { factory = CBus.Instance.GetFactory(nameof(GuildanceOrderFactory)), posY = 300, scaleX = 2, scaleY = 2 });
        order.OnStart();
        GameLoop.RunFor(2);
        Assert.Equal((false, 1), (order.isEnd, CountRaised()));
        if (isDiscarded)
            Team.cardSystem.DiscardAllHandCards(true, false, false, null);
        else
            Input.SetButton(0, true);
        GameLoop.RunFor(3);
        Input.SetButton(0, false);
        Assert.Equal((true, 0), (order.isEnd, CountRaised()));
        AssertNothingFailed();

        static int CountRaised() => Hud.main.GetAllBelow<CardWithCost>().Count(static card => card.Owner.LocalPosition.y == 300 && card.Owner.Find("Group_Front")!.ActiveSelf);
    }

    [Fact]
    public void A_card_is_played_by_who_can_pay_for_it_and_lets_it_go_over_the_fight()
    {
        RunUntil(static () => Hud.GetCard(0) is { item.isTweening: false });
        var card = Hud.GetCard(0)!.item!;
        var own = Team.cardSystem.GetCardPropertyByCardUniqueId(card.cardProperty!.cardUniqueId)!;
        var (front, more) = (card.Owner.Find("Group_Front")!, 100000 - own.GetCostSN(true));
        Battle.AddCost(-Battle.GetCurAllCostSN(1));
        own.AddCostSN(more, true);
        GameLoop.RunFor(0.1f);
        // The price is ten for now.
        Assert.Equal((true, true), (front.Find("Group_Cost/Img_Cost1")!.ActiveSelf, front.Find("Img_NotEnoughCost")!.ActiveSelf));
        Drag(Screen.Height / 2);
        Assert.Equal((Enum_Cards.CardViewState.InHand, Vector3.One, false), (own.state, card.Owner.LocalScale, Battle.isBulletTime));
        own.AddCostSN(-more, true);
        Team.MaxCost();
        GameLoop.RunFor(0.1f);
        Assert.False(front.Find("Img_NotEnoughCost")!.ActiveSelf);
        Drag(0);
        Assert.Equal(Enum_Cards.CardViewState.InHand, own.state);
        Drag(Screen.Height / 2);
        Assert.NotEqual(Enum_Cards.CardViewState.InHand, own.state);

        void Drag(float rise)
        {
            Hand.MoveTo(card.Owner);
            Hand.Press();
            Assert.True(Battle.isBulletTime);
            Hand.MoveTo(Input.Pointer.x, Input.Pointer.y + rise);
            GameLoop.RunFor(0.1f);
            Hand.Release();
            GameLoop.RunFor(1);
        }
    }

    [Fact]
    public void A_pressed_card_that_leaves_the_hand_ends_the_slow_motion()
    {
        RunUntil(static () => Hud.GetCard(0) is { item.isTweening: false });
        var card = Hud.GetCard(0)!.item!;
        Hand.MoveTo(card.Owner);
        Hand.Press();
        Assert.True(Battle.isBulletTime);
        Team.cardSystem.GetCardPropertyByCardUniqueId(card.cardProperty!.cardUniqueId)!.card!.Discard(true, false, false, null);
        GameLoop.RunFor(1);
        Assert.False(Battle.isBulletTime);
    }

    [Fact]
    public void What_a_card_says_has_room_on_it()
    {
        var field = Partner.Manager<ResManager>().GetRes<Template>("UI/Common/Card/Card")!.Instantiate(Node("CardArea")).Find("Group_Front/Txt_Words")!.Get<Label>()!;
        var tooLong = new HashSet<string>();
        foreach (var pile in new[] { Team.cardSystem!.deck, Team.cardSystem.hand })
            for (var node = pile.first; node is not null; node = node.next)
            {
                field.Text = node.item!.GetCardDes();
                if (field.PreferredSize.y > field.Rect.Height)
                    tooLong.Add(field.Text);
            }
        Assert.Empty(tooLong);
    }

    [Fact]
    public void The_speed_cant_be_chosen_while_cards_are_offered()
    {
        var speed = Panels.GetPanel("UI/Battle/TestLevel")!.Owner.Find("Btn_Speed")!;
        RunUntil(() => speed.Active);
        (Battle.isOpenCardChoosePanel, Battle.chooseCardPanelCardNum) = (true, 3);
        RunUntil(() => !speed.Active);
    }

    [Fact]
    public void One_of_the_offered_cards_can_be_taken_whatever_else_reaches_the_hand()
    {
        var (offer, taken) = (Node("TeamCards"), 0);
        Partner.Manager<EventManager>().AddListener<int>(Enum_Event.OnChooseCard, _ => taken++);
        (Battle.isOpenCardChoosePanel, Battle.chooseCardPanelCardNum) = (true, 3);
        RunUntil(() => offer.ActiveSelf);
        Battle.AddCardViewOperation(Team.GetTeamNO(), BattleOperationFactory.CardViewAction.CreateToHand, Team.cardSystem!.deck.first!.item, 0, 0, 0, 0, null);
        GameLoop.RunFor(1);
        Assert.True(offer.ActiveSelf);
        var slot = offer.GetBelow<TeamCardChooseUnit>()!;
        slot.mouseClickCallBack!(slot);
        slot.mouseClickCallBack(slot);
        RunUntil(() => !offer.ActiveSelf);
        Assert.Equal(1, taken);
        // The next offer works like the first.
        Battle.isOpenCardChoosePanel = true;
        RunUntil(() => offer.ActiveSelf);
        slot.mouseClickCallBack(slot);
        Assert.Equal(2, taken);
        AssertNothingFailed();
    }

    [Fact]
    public void The_clock_shows_minutes_and_the_wave_its_number()
    {
        var node = Node("Group_Count").Clone();
        var clock = new TimerAndWave();
        clock.Init(node);
        foreach (var (frames, text) in new[] { (59, "00:00"), (60, "00:01"), (3600, "01:00"), (216_000, "00:07") })
        {
            clock.SetTime(frames);
            Assert.Equal(text, node.Find("Countdown")!.Get<Label>()!.Text);
        }
        clock.SetTimeMax(3600);
        clock.SetTime(3540);
        clock.SetWaveMax(3);
        clock.SetWave(5);
        Assert.Equal(("00:01", "3/3"), (node.Find("Countdown")!.Get<Label>()!.Text, node.Find("Img_Wave/Txt_Wave")!.Get<Label>()!.Text));
    }

    [Fact]
    public void Zones_of_one_kind_share_an_entry_as_long_as_one_is_left()
    {
        var silent = DataManager.Current.GetStartID(nameof(WeatherFactory)) + 900;
        var told = silent + 1;
        Keep(new EnvironmentBaseCA { idCN = "silent", isTipTrigger = false }, silent);
        Keep(new EnvironmentBaseCA { idCN = "told", isTipTrigger = true, environName = "Hush pool" }, told);
        var (events, list) = (Partner.Manager<EventManager>(), Hud.environment!);
        events.Broadcast(Enum_Event.OnEnvTrigger, silent, true);
        Assert.False(list.go.ActiveSelf);
        foreach (var (isShown, entries) in new[] { (true, 1), (true, 1), (false, 1), (false, 0), (true, 1) })
        {
            events.Broadcast(Enum_Event.OnEnvTrigger, told, isShown);
            Assert.Equal((entries, entries > 0), (list.usingEnvList.Count, list.go.ActiveSelf));
        }
        var words = list.usingEnvList[0].desGo;
        Assert.Equal(("Hush pool", 0f), (words.Find("Name")!.Get<Label>()!.Text, words.Get<CanvasGroup>()!.Alpha));
        list.onClickBtnIcon(null!, "");
        GameLoop.RunFor(0.5);
        Assert.Equal(1, words.Get<CanvasGroup>()!.Alpha);

        static void Keep(CABase ca, int id) => Partner.Factory<WeatherFactory>().KeepRecord(id, "基础环境", ca);
    }

    private static string TextOf(string path) => Node(path).Get<Label>()!.Text;
}

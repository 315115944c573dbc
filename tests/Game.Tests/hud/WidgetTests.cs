namespace Game.Tests.hud;

public sealed class WidgetTests : HudTest
{
    [Fact]
    public void Energy_is_divided_into_its_units_and_may_grow_and_shrink()
    {
        var bar = Node("CardArea/EnergyBar").Get<EnergyBar>()!;
        var lines = Node("CardArea/EnergyBar/partitionLayer");
        // Until the flashes of the beginning are over.
        GameLoop.RunFor(1);
        bar.SetCost(0);
        bar.SetCost(1);
        Assert.Contains(Node("CardArea/EnergyBar/AboveBarEffect").Children[0].Children, static flash => flash.ActiveSelf);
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
    public void Energy_shines_whenever_it_is_full()
    {
        var bar = Node("CardArea/EnergyBar");
        foreach (var isFull in (bool[])[false, true, false, true])
        {
            Battle.AddCost(isFull ? Battle.GetMaxCostSN(1) : -Battle.GetCurAllCostSN(1));
            GameLoop.RunFor(0.1f);
            Assert.Equal((isFull, isFull), (bar.Find("highLight")!.ActiveSelf, bar.Find("AboveBarEffect")!.Children.Any(static flash => flash.Name == "能量/全满" && flash.ActiveSelf)));
            GameLoop.RunFor(1);
        }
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
        Hud.SetScreenDarkAround(cards, 300, 900, false, 0);
        var before = (Hud.deckPosition, Hud.guildanceMask.AnchoredPosition);
        Screen.WindowIs(960, 1280);
        GameLoop.RunFor(0.2f);
        var place = Hud.main.ToLocalPoint(cards.Position);
        Assert.Equal((deck.LocalPosition - hand.LocalPosition, new(place.x, place.y)), (Hud.deckPosition, Hud.guildanceMask.AnchoredPosition));
        Assert.NotEqual(before, (Hud.deckPosition, Hud.guildanceMask.AnchoredPosition));
        Hud.SetScreenNormal();
        Screen.WindowIs(1280, 960);
        GameLoop.RunFor(0.2f);
        Assert.False(Hud.IsDark);
    }

    [Fact]
    public void A_lessons_line_leads_from_the_card_to_its_goal()
    {
        RunUntil(static () => Hud.GetCard(0) is not null);
        var line = Node("Guildance/Group_Drag/Img_Line");
        foreach (var x in (int[])[-900, 900])
        {
            Hud.DragFinger(true, 1, x, 100, 1);
            var end = Hud.main.ToLocalPoint(line.ToWorldPoint(new(0, line.Rect!.Height, 0)));
            Assert.Equal((x, 100), (MathF.Round(end.x), MathF.Round(end.y)));
        }
    }

    [Theory]
    [InlineData(false, false)]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void A_lesson_shows_a_card_until_a_click_or_until_it_leaves_the_hand(bool isDiscarded, bool isChanged)
    {
        RunUntil(static () => Hud.GetCard(0) is { item.isTweening: false });
        // Two lessons may show the same one.
        var record = new OrderShowHandCardCA { factory = CBus.Instance.GetFactory(nameof(GuildanceOrderFactory)), posY = 300, scaleX = 2, scaleY = 2 };
        var orders = new[] { new OrderShowHandCard(record), new OrderShowHandCard(record) };
        foreach (var order in orders)
            order.OnStart();
        GameLoop.RunFor(2);
        Assert.Equal((false, 2), (orders[0].isEnd, CountRaised()));
        var shown = Team.cardSystem.GetCardPropertyByHandIndex(Team.cardSystem.GetHandCardNum() - 1)!;
        if (isChanged)
            shown.ChangeCard(Partner.Factory<SkillFactory>().GetCA<SkillActiveCA>("绊线")!.id, shown.card!.owner, false, false);
        GameLoop.RunFor(0.1f);
        if (isDiscarded)
            Team.cardSystem.DiscardAllHandCards(true, false, false, null);
        else
            Input.SetButton(0, true);
        GameLoop.RunFor(3);
        Input.SetButton(0, false);
        Assert.Equal((true, true, 0), (orders[0].isEnd, orders[1].isEnd, CountRaised()));
        for (var place = 0; Hud.GetCard(place) is { item: { } card }; place++)
            Assert.True(card.Owner.Find("Group_Front")!.ActiveSelf);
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
        // Locked at nothing, it needs no energy.
        own.AddBuff(new CardBuffLockCost(new() { bForever = true, factory = Partner.Factory<BuffFactory>() }));
        GameLoop.RunFor(0.1f);
        Assert.False(front.Find("Img_NotEnoughCost")!.ActiveSelf);
        own.DispelAll();
        own.AddCostSN(-more, true);
        Team.MaxCost();
        GameLoop.RunFor(0.1f);
        Assert.Equal((false, Color.White), (front.Find("Img_NotEnoughCost")!.ActiveSelf, front.Find("Img_MaskCharacter/Img_Character")!.Get<Image>()!.Color));
        Drag(0);
        Assert.Equal(Enum_Cards.CardViewState.InHand, own.state);
        Drag(Screen.Height / 2);
        Assert.NotEqual(Enum_Cards.CardViewState.InHand, own.state);
        Assert.Equal((true, 0), (own.card!.IsAroundOwner, own.card.targetXSN));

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
    public void What_is_over_leaves_the_screen_as_it_was()
    {
        RunUntil(static () => Hud.GetCard(2) is { item.isTweening: false });
        // With these there are cards of each kind of aim.
        Team.cardSystem.DrawCard(4, null, false, false, false, true);
        Team.MaxCost();
        GameLoop.RunFor(2);
        OEF.Instance.isSysPause = true;
        GameLoop.RunFor(1);
        var (before, aimed) = (Seen(), "");
        foreach (var card in Node("CardArea/Hand").GetAllBelow<CardWithCost>().Where(static card => card.cardProperty is not null))
        {
            Hand.MoveTo(card.Owner);
            Hand.Press();
            GameLoop.RunFor(1);
            var (x, y, pressed) = (Input.Pointer.x, Input.Pointer.y, Seen());
            Hand.MoveTo(x, y + Screen.Height / 2);
            GameLoop.RunFor(0.1f);
            aimed += Seen();
            Hand.MoveTo(x, y);
            GameLoop.RunFor(0.1f);
            Assert.Equal(pressed, Seen());
            Hand.MoveTo(x, y + 50);
            Hand.Release();
            GameLoop.RunFor(1);
            Assert.Equal(before, Seen());
        }
        Assert.All(["AttackTest", "HealTest"], mark => Assert.Contains(mark, aimed));
        foreach (var change in (Action<bool>[])[Team.cardSystem.SetLeaderCardEnable, static isDead => Team.roleList.ForEach(unit => unit.isAlive = !isDead)])
        {
            change(true);
            GameLoop.RunFor(1);
            Assert.NotEqual(before, Seen());
            change(false);
            GameLoop.RunFor(1);
            Assert.Equal(before, Seen());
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
    public void Cards_of_a_watched_fight_cant_be_pressed()
    {
        RunUntil(static () => Hud.GetCard(0) is { item.isTweening: false });
        Partner.Manager<ReplayManager>().isReplay = true;
        Hand.MoveTo(Hud.GetCard(0)!.item!.Owner);
        Hand.Press();
        Assert.False(Battle.isBulletTime);
    }

    [Fact]
    public void A_lessons_next_words_replace_those_that_are_still_being_typed()
    {
        var (words, ends) = (Hud.guildanceTipsParent.Children[0].Find("context")!.Get<Label>()!, 0);
        Hud.SetTipsShow("These take their time.", 0, true, 0.1f, out _, () => ends++);
        GameLoop.RunFor(0.2f);
        Hud.SetTipsShow("These don't.", 0, false, 0, out _, null);
        GameLoop.RunFor(3);
        Assert.Equal(("These don't.", 1), (words.Text, ends));
    }

    [Fact]
    public void A_lesson_may_speak_before_the_rest_of_the_screen_has_come()
    {
        Hud.PlayAnimation("Away");
        GameLoop.RunFor(0.2f);
        Assert.Equal((0f, 1f), (CanvasAround.Of(Node("CardArea")).Alpha, CanvasAround.Of(Hud.guildanceTipsParent).Alpha));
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
        // The next offer works like the first, even if a lesson waits for a card that isn't in it.
        Hud.SetGiudeChooseCardId(1);
        Battle.isOpenCardChoosePanel = true;
        RunUntil(() => offer.ActiveSelf);
        // Both clicks of a double click were meant for the last one, also if the offer has held the game up.
        Hand.MoveTo(slot.Owner);
        Input.SetButton(0, true);
        Input.SetButton(0, false);
        GameLoop.Frame(0.8);
        Assert.Equal(1, taken);
        GameLoop.RunFor(0.5f);
        Hand.Click(slot.Owner);
        Assert.Equal(2, taken);
        AssertNothingFailed();
    }

    [Fact]
    public void Offers_that_come_at_once_follow_one_another()
    {
        const int ofDeck = 10400950, ofNewCards = 10400348;
        SmallFight.Write("BuffFactory", ofDeck, "牌库选牌", "<cardNum>3</cardNum>");
        var (offer, held) = (Node("TeamCards"), Team.cardSystem.hand.count);
        Team.cardSystem.isBanDrawCard = true;
        foreach (var buff in new[] { ofDeck, ofDeck, ofNewCards })
            Team.roleList[0].AddBuff(buff);
        for (var time = 0; time < 3; time++)
        {
            GameLoop.RunFor(1);
            Hand.Click(offer.GetBelow<TeamCardChooseUnit>()!.Owner);
        }
        GameLoop.RunFor(1);
        Assert.Equal((held + 3, false), (Team.cardSystem.hand.count, offer.ActiveSelf));
    }

    [Fact]
    public void An_offered_card_can_be_taken_with_the_keyboard()
    {
        var (offer, taken) = (Node("TeamCards"), 0);
        Partner.Manager<EventManager>().AddListener<int>(Enum_Event.OnChooseCard, _ => taken++);
        (Battle.isOpenCardChoosePanel, Battle.chooseCardPanelCardNum) = (true, 3);
        RunUntil(() => offer.ActiveSelf);
        GameLoop.RunFor(0.5f);
        Hand.Tap(Key.Tab);
        Hand.Tap(Key.Return);
        Assert.Equal(1, taken);
        AssertNothingFailed();
    }

    [Fact]
    public void The_chosen_card_comes_even_if_another_one_is_drawn_in_that_moment()
    {
        RunUntil(static () => Hud.GetCard(0) is not null);
        (Battle.isOpenCardChoosePanel, Battle.chooseCardPanelCardNum) = (true, 3);
        Step(1);
        Team.property.SetAttributeBase(0, "AutoDrawInterval", "Number");
        var slot = Node("TeamCards").GetAllBelow<TeamCardChooseUnit>().Single(static slot => slot.Owner is { ActiveSelf: true, LocalPosition.x: 0 });
        slot.mouseClickCallBack!(slot);
        Step(1);
        Assert.Equal(Enum_Cards.CardViewState.InHand, slot.card.cardProperty!.state);
        // Scripts may take a card that wasn't offered.
        Team.ChoseTeamCard(6);
        GameLoop.RunFor(1);
        AssertNothingFailed();
    }

    [Fact]
    public void A_chosen_card_that_plays_itself_doesnt_stay_in_view()
    {
        RunUntil(static () => Hud.GetCard(0) is not null);
        Team.cardSystem.isBanDrawCard = true;
        Team.cardSystem.deck.first!.item!.card!.ca.isUseInHand = true;
        Team.ChoseTeamCard(0);
        GameLoop.RunFor(3);
        Assert.Null(Hud.GetCard(Team.cardSystem.hand.count));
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
        events.Broadcast(Enum_Event.OnEnvTrigger, told, false);
        events.Broadcast(Enum_Event.OnEnvTrigger, told, true);
        Assert.Equal(0, words.Get<CanvasGroup>()!.Alpha);
        // What a new zone does is shown for a while, but no longer than there is one.
        Keep(new EnvironmentBaseCA { idCN = "other", isTipTrigger = true }, told + 1);
        events.Broadcast(Enum_Event.OnEnvTrigger, told + 1, true);
        events.Broadcast(Enum_Event.OnEnvTrigger, told, false);
        GameLoop.RunFor(0.5);
        Assert.Equal([list.usingEnvList[0].desGo], list.go.Find("DesList")!.Children.Where(static row => row.Active));

        static void Keep(CABase ca, int id) => Partner.Factory<WeatherFactory>().KeepRecord(id, "基础环境", ca);
    }

    [Fact]
    public void The_sign_of_a_second_weather_leaves_with_it()
    {
        var sign = Node("WeatherEnv/Weather");
        Hud.weather!.SetWeatherUIDetails(null, true);
        foreach (var weather in new[] { new WeatherBaseCA(), null })
        {
            Hud.weather.SetWeatherUIDetails(weather, false);
            Assert.Equal(weather is not null, sign.ActiveSelf);
        }
    }

    /// <summary>Everything that is visible, how high it lies, how large it is, and which fighters are marked as targets.</summary>
    private static string Seen()
    {
        List<SceneObject> things = [];
        foreach (var part in Hud.main.Scene.Roots.Where(static root => root.Name != "Canvas").Append(Hud.main))
            Plume.Extension.FindChild(part, things);
        return string.Join('\n', [
            .. Enumerable.Range(1, 2).SelectMany(Partner.Manager<UnitManager>().GetUnitList).Select(static unit => $"{unit.ca.idCN} {unit.viewStatus}"),
            .. things.Where(static thing => thing.Active).Select(static thing => $"{thing.Name} {thing.LocalPosition.y:0} {thing.LocalScale.x:0.0}").Order(),
        ]);
    }

    [Fact]
    public void What_hangs_on_the_canvas_lies_where_it_belongs()
    {
        const int spark = 11200950, look = 11300950, film = 11100950;
        SmallFight.Write("BulletViewFactory", look, "SkelUI", "", "spark");
        SmallFight.Write("BulletFactory", spark, "UI动画", $"<bulletViewId>{look}</bulletViewId><duration>9</duration>");
        SmallFight.Write("EffectFactory", film, "视频", "<isUI>True</isUI><resUrl>UI/Guidance/videoImage</resUrl>");
        ((BulletBase)Partner.Factory<BulletFactory>().Produce(spark)!).SetPositionSN(30000, 20000, -25000);
        Step(1);
        var (place, figure) = (Camera.Main!.WorldToScreen(new(3, 2, -2.5f)), World.Find("spark")!.Find("View")!);
        var seen = figure.GetAbove<Canvas>()!.ToScreen(figure.Position);
        Assert.Equal((place.x, place.y), (seen.x, seen.y), static (one, other) => Math.Abs(one.x - other.x) < 1 && Math.Abs(one.y - other.y) < 1);
        Partner.Factory<EffectFactory>().Produce(film);
        Assert.Equal(Vector3.Zero, World.FindAll<Plume.UIVideo>().Single().Owner.LocalPosition);
    }

    private static string TextOf(string path) => Node(path).Get<Label>()!.Text;
}

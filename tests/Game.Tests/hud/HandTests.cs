using Engine;
using Mouse = Tests.Hand;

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
    public void A_pointer_that_rests_beside_the_hand_holds_no_card()
    {
        RunUntil(static () => Hand.Count >= 3);
        GameLoop.RunFor(1.5f);
        var outer = Hand.MaxBy(static card => card.Owner.LocalPosition.x)!;
        var place = outer.Owner.GetAbove<Canvas>()!.ToScreen(outer.Owner.Position);
        Input.MovePointer(place.x + 430f * Screen.Width / Screen.DesignWidth, place.y);
        var count = Hand.Count;
        Team.cardSystem.DrawCard(1, null, false, false, false, true);
        RunUntil(() => Hand.Count > count);
        GameLoop.RunFor(1.5f);
        Assert.Equal(BattleUIConfig.instance.GetCardPositionByCardIndex(Hand.Count, Hand.IndexOf(outer)).position.x, outer.Owner.LocalPosition.x, 1f);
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
        Assert.Equal(card.Owner, card.Owner.Parent!.Children[^1]);
    }

    [Theory]
    [InlineData("lesson")]
    [InlineData("lesson's pause")]
    [InlineData("pause")]
    [InlineData("other window")]
    [InlineData("discard")]
    [InlineData("defeat")]
    [InlineData("way back, past the hand")]
    public void A_drag_that_is_broken_off_plays_no_card_and_leaves_neither_its_arrow_nor_slow_motion(string end)
    {
        CardWithCost? card = null;
        Input.MovePointer(Screen.Width / 2f, Screen.Height / 2f);
        Input.SetButton(0, true);
        RunUntil(() =>
        {
            Team.MaxCost();
            return (card = Hand.Find(static card => card.cardProperty!.card!.IsReady() && card.cardProperty.card.IsCanBeUsed())) is not null;
        });
        Hud.HandCardMouseDownCallBack(card!);
        RunUntil(static () => Battle.isBulletTime && World.Find("ArrowUnit(Clone)") is not null);
        var isPlayed = false;
        Partner.Manager<EventManager>().AddListener<CardProperty>(Enum_Event.GuildanceCondition_UseCard, _ => isPlayed = true);
        if (end == "lesson")
            Hud.SetScreenDark(0, 0, 100, 100, false, 0);
        else if (end == "lesson's pause")
            new OrderPauseGame(new()).OnStart();
        else if (end == "pause")
            Hud.BtnConfigClick();
        else if (end == "other window")
            Input.LetGo();
        else if (end == "discard")
            card!.cardProperty!.card!.Discard(true, false, false, null);
        else if (end == "way back, past the hand")
            Input.MovePointer(Screen.Width / 2f, -60);
        else
            Partner.Manager<LevelManager>().GameOver(false, true);
        Input.SetButton(0, false);
        GameLoop.RunFor(1);
        // A battle that stands still keeps its speed.
        var isSlow = Battle.isBulletTime && end is not ("lesson's pause" or "pause");
        Assert.Equal((false, false, false), (isPlayed, isSlow, World.Find("ArrowUnit(Clone)") is not null));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_card_is_played_where_it_was_released_though_the_frame_was_slow(bool isNextPressed)
    {
        CardWithCost? card = null;
        RunUntil(static () => Hand.Count >= 3);
        RunUntil(() =>
        {
            Team.MaxCost();
            return !Hand.Exists(static card => card.isTweening) && (card = Hand.Find(static card => card.cardProperty!.card!.IsReady() && card.cardProperty.card.IsCanBeUsed())) is not null;
        });
        Mouse.MoveTo(card!.Owner);
        Mouse.Press();
        var played = new List<int>();
        Partner.Manager<EventManager>().AddListener<CardProperty>(Enum_Event.GuildanceCondition_UseCard, property => played.Add(property.sid));
        var (sid, next) = (card.cardProperty!.sid, Hand.Find(other => other != card)!.Owner);
        Input.MovePointer(Screen.Width / 2f, Screen.Height / 2f);
        Input.SetButton(0, false);
        var place = next.GetAbove<Canvas>()!.ToScreen(next.Position);
        Input.MovePointer(place.x, place.y);
        if (isNextPressed)
            Input.SetButton(0, true);
        GameLoop.Frame(0.5);
        Assert.Equal(sid, Assert.Single(played));
        GameLoop.RunFor(0.2f);
        Assert.Equal(isNextPressed, Battle.isBulletTime);
    }

    [Fact]
    public void The_leaders_card_is_played_once_however_often_it_is_dragged_during_a_pause()
    {
        var (leader, uses) = (Node("CardArea/Hand/LeaderCard").Get<LeaderCard>()!, 0);
        RunUntil(static () =>
        {
            Battle.OrderFullLeaderProgress();
            return Team.cardSystem.isLeaderCardEnable;
        });
        Partner.Manager<EventManager>().AddListener<CardProperty>(Enum_Event.AfterUseCard, card => uses += card.isLeaderCard ? 1 : 0);
        new OrderPauseGame(new()).OnStart();
        for (var time = 0; time < 2; time++)
        {
            Mouse.MoveTo(leader.Owner.Part("MoveArea/BtnSkill"));
            Mouse.Press();
            Mouse.MoveTo(Screen.Width / 2f, Screen.Height / 2f);
            Mouse.Release();
            GameLoop.RunFor(0.1f);
        }
        OEF.Instance.EndPauses();
        GameLoop.RunFor(0.5f);
        Assert.Equal(1, uses);
    }

    [Fact]
    public void Slow_motion_waits_a_while_for_another_try_when_a_lesson_refuses_the_place()
    {
        RunUntil(static () => Hand.Count >= 3);
        Battle.useSuccess = false;
        Input.SetButton(0, true);
        Hud.HandCardMouseDownCallBack(Hand[0]);
        GameLoop.RunFor(0.1f);
        Input.SetButton(0, false);
        GameLoop.RunFor(1);
        Assert.True(Battle.isBulletTime);
        GameLoop.RunFor(4);
        Assert.False(Battle.isBulletTime);
    }

    [Fact]
    public void The_end_of_a_fight_ends_a_shake_of_the_screen()
    {
        var (rest, shakes) = (Hud.main.LocalPosition, Partner.Manager<ShakeManager>());
        Assert.True(shakes.Reg(new ShakeEffectBase(new() { factory = Partner.Factory<EffectFactory>(), isUIShake = true }) { shake = 1 }, false));
        GameLoop.RunFor(Clock.Step);
        Assert.NotEqual(rest, Hud.main.LocalPosition);
        Battle.currentState = BattleControlManager.State.FightEnd;
        GameLoop.RunFor(Clock.Step);
        Assert.Equal(rest, Hud.main.LocalPosition);
    }

    [Fact]
    public void What_a_lesson_has_set_on_a_mixer_ends_when_it_is_cut_off()
    {
        const string path = "AudioMixer/MixOut Test01", music = "MusicVolume";
        var (lessons, mixer) = (Partner.Manager<GuildanceManager>(), Partner.Manager<SoundManager>().GetAudioMixer(path)!);
        mixer.GetFloat(music, out var before);
        foreach (var isCutOff in new[] { true, false })
        {
            lessons.CreateGuildance(20300111);
            new OrderSetAudioMixer(new()
            {
                factory = CBus.Instance.GetFactory(nameof(GuildanceOrderFactory)),
                list = [new() { audioMixerPath = path, param = music, value = 7, duration = 0.5 }],
            }).OnStart();
            GameLoop.RunFor(isCutOff ? 0.3f : 1);
            if (isCutOff)
                lessons.ClearGuildance();
            else
                lessons.RemoveGuildance(lessons.lastGuildanceList[0]);
            GameLoop.RunFor(1);
            mixer.GetFloat(music, out var after);
            Assert.Equal(isCutOff ? before : 7, after);
        }
    }

    [Fact]
    public void Discarded_cards_go_to_their_pile_and_none_bears_the_name_of_another()
    {
        for (var round = 0; round < 2; round++)
        {
            RunUntil(static () => Hand.Count >= 3);
            Team.cardSystem.DiscardAllHandCards(true, false, false, null);
            Team.cardSystem.DrawCard(5, null, false, false, false, true);
            for (var tenths = 0; tenths < 10; tenths++)
            {
                GameLoop.RunFor(0.1f);
                foreach (var name in Hud.main.GetAllBelow<Label>().Where(static label => label.Name == "Txt_Name"))
                    Assert.Equal(name.Owner.GetAbove<CardWithCost>()!.cardProperty!.GetCardName(), name.Text);
            }
            Assert.Contains(Hud.main.GetAllBelow<CardWithCost>(), static card => card.Owner.LocalPosition == Hud.gravePosition);
        }
    }

    [Fact]
    public void A_lesson_leaves_the_player_the_card_that_it_names_and_no_new_hand()
    {
        RunUntil(static () => Hand.Count >= 3);
        GameLoop.RunFor(1.5f);
        Hud.SetCardDisable(-1, false);
        Assert.Equal(Hand[^1], Assert.Single(Hand.Append(Node("CardArea/Hand/LeaderCard").Get<LeaderCard>()!), static card => !Hud.IsBanCardView(card)));
        Hud.SetCardDisable(0, false);
        var count = Hand.Count;
        Team.cardSystem.DrawCard(1, null, false, false, false, true);
        RunUntil(() => Hand.Count > count);
        Assert.All(Hand, static card => Assert.True(Hud.IsBanCardView(card)));
        Hud.SetBtnState(true, true, hasDiscard: false, true, true);
        Hud.BtnDiscardClick();
        Assert.False(Team.HasOperations);
    }

    [Fact]
    public void A_buff_of_a_cards_view_leaves_the_battle_alone()
    {
        const int mark = 10400980, ban = 10400981, give = 10400982;
        RunUntil(static () => Hand.Count >= 3);
        var buffs = Partner.Factory<BuffFactory>();
        buffs.KeepRecord(mark, "持续效果", new BuffSustainCA { bForever = true });
        buffs.KeepRecord(ban, "禁止使用卡牌", new CardViewBuffBanUseCardCA { durationFrame = 30, timeUpEffectList = [new() { targetType = "Owner", buffId = new() { id = mark } }] });
        buffs.KeepRecord(give, "卡牌视图添加指定buff", new CardViewBuffAddBuffByIdCA { buff = new() { id = ban } });
        var card = Team.cardSystem.hand.first!.item!;
        var owner = card.card!.owner!;
        card.AddBuff(buffs.Produce(give, owner, null, null, card, default, false, -1, -1)!);
        RunUntil(static () => Hand.Exists(Hud.IsBanCardView));
        RunUntil(static () => !Hand.Exists(Hud.IsBanCardView));
        Assert.Null(owner.buffSystem.GetSpecifiedBuff(mark));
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

    [Theory]
    [InlineData("绊线", false, false)]
    [InlineData("茶歇", false, true)]
    [InlineData("茶歇", true, false)]
    public void A_foe_that_gathers_is_explained_unless_it_has_just_been_cut_short(string played, bool isCut, bool isExplained)
    {
        const int aboutGathering = 20300111;
        var (events, cards) = (Partner.Manager<EventManager>(), Partner.Factory<CardFactory>());
        RunUntil(static () => Hand.Count >= 3);
        Partner.Manager<GuildanceManager>().CreateGuildance(aboutGathering);
        var foe = Partner.Manager<UnitManager>().GetUnitList((int)Enum_Unit.SelfMask.Team2)[0];
        foe.ChangeAction(foe.GetAction(Partner.Factory<UnitActionFactory>().GetCA<UnitActionCA>("蓄力")!.id), true);
        GameLoop.RunFor(0.3f);
        events.Broadcast(Enum_Event.GuildanceCondition_UseCard, cards.ProduceCardProperty(cards.ProduceCard(Partner.Factory<SkillFactory>().GetCA<SkillActiveCA>(played)!, Team.roleList[0])!));
        if (isCut)
            foe.ChangeAction(Enum_Unit.BaseAction.Stun, true);
        GameLoop.RunFor(1);
        Assert.Equal(isExplained, OEF.Instance.isSysPause);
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

using KxEffect;
using Plume;

namespace Game.Tests.train;

/// <summary>The way from Saltlamp to Ferrow, as a player takes it.</summary>
public class JourneyTests : StartedGameTest
{
    /// <summary>The place on the rails where the motes wait.</summary>
    private const float Motes = 125;

    private static InternalTrainManager Journey => Partner.Manager<TrainManager>().InternalTrainManager!;

    private static InnerTrainCtrl Train => Journey.InnerTrainCtrl;

    private static bool IsAnnounced => CBus.Instance.mainGO!.Children.Any(static sound => sound.Name is "station_chime" or "chime_ferrow");

    public JourneyTests()
    {
        Lua($"PlayerData.Enter('') {Experienced}Travel('Main', 'Saltlamp', 'Ferrow')");
        GameLoop.RunFor(3);
        Lua("fog = Lamp.IsWanted function Lamp.IsWanted() return false end");
        // These trains jump ahead, past the signal at which the first one stops.
        Lua("function Wayside.IsKnown(event) return event == FindRecord('AFKEventFactory', '停车信号') end Journey.Start()");
        GameLoop.RunFor(6);
    }

    [Fact]
    public void The_train_leaves_with_its_coaches_behind_each_other_and_goes_on_at_its_speed()
    {
        Assert.True(Journey.IsInTrainMap, string.Join('\n', Logged));
        Assert.Equal(1120.0, Convert.ToDouble(Lua("return PlayerData.Num(Config().goldItemId)")));
        Assert.Equal(5, Train.Trains!.Length);
        for (var index = 1; index < 5; index++)
            Assert.InRange(Train.Trains[index - 1].Position - Train.Trains[index].Position, 2, 3.2f);
        GameLoop.RunFor(4);
        Assert.Equal((TrainState.Running, 8f), (Journey.CurrTrainState, Train.CurrSpeed));
        var land = Partner.Manager<TrainEnvirParamManager>().go_sceneObj!;
        Assert.StartsWith("Harbour", land.Name);
        // Beside its mirror image a picture has no seam.
        var pictures = land.GetBelow<SceneryRow>()!.Copies;
        Assert.All(pictures.Zip(pictures.Skip(1)), static pair => Assert.NotEqual(pair.First.FlipX, pair.Second.FlipX));

        // Scripts may load the coaches' skins anew, and other coaches.
        Train.SetLight(true);
        Journey.ClearTrainSkin();
        Journey.InitTrainSkin();
        Train.SetLight(true);
        GameLoop.RunFor(0.1);
        Assert.Equal((true, true), (Alive(Train.SpotLight), Alive(Train.go_LightEffect)));
        Assert.Equal([0, 1, 2, 3, 4], Train.Trains.Select(static coach => coach.Skin!.InnerIndex));
        Train.LoadTrainsBasic([.. Train.Trains.Select(static coach => coach.SkinId).Take(2)], 100, 0);
        Assert.Equal(2, Train.Go!.GetAllBelow<InnerTrain>(includeInactive: true).Count);
        AssertNothingFailed();
    }

    [Fact]
    public void A_stretch_has_the_same_colours_wherever_the_train_comes_from()
    {
        var lands = Enumerable.Range(90500001, 5).ToArray();
        var there = lands.ToDictionary(land => land, Colours);
        foreach (var land in lands.Reverse())
            Assert.Equal((land, there[land]), (land, Colours(land)));

        static string Colours(int land)
        {
            Partner.Manager<TrainEnvirParamManager>().SetSpline(land);
            GameLoop.RunFor(1.3);
            var (effects, seen) = (Journey.PostProcessVol!, new Material(""));
            EffectProfile.Write(seen, effects.Bloom, effects.ColorGrading, effects.Vignette);
            return string.Join(' ', seen.Values.Vectors.Values);
        }
    }

    [Fact]
    public void Mist_comes_only_between_two_landscapes_and_leaves_the_train_in_sight()
    {
        var (land, mist) = (Partner.Manager<TrainEnvirParamManager>(), World.Find("LandMist")!.GetAllBelow<SpriteRenderer>().ToArray());
        float[] Densities() => [.. mist.Select(static sheet => sheet.Color.a)];
        // As after a talk
        Lua("Journey.Show()");
        GameLoop.RunFor(0.1);
        Assert.Equal([0f, 0f], Densities());

        var before = land.lastPathID;
        PutBeforeEnd(480 - 150);
        for (var frames = 0; frames < 60 && land.lastPathID == before; frames++)
            GameLoop.RunFor(1 / 60f);
        Assert.NotEqual(before, land.lastPathID);
        Assert.Equal([1f, 1f], Densities());
        // The hour's colours follow while the mist lifts.
        float Tint() => Journey.PostProcessVol!.ColorGrading.tint;
        Assert.InRange(Tint(), 0, 1);
        Assert.Same(mist[0], Train.Go!.GetAllBelow<SpriteRenderer>().MinBy(static part => part.SortingOrder));
        // As in a view, which needs no mist
        var screen = Panels.GetPanel("UI/Journey/Journey")!.Owner;
        screen.SetActive(false);
        Assert.Equal([0f, 0f], Densities());
        screen.SetActive(true);
        GameLoop.RunFor(2);
        Assert.Equal([0f, 0f], Densities());
        Assert.Equal(16, Tint());
        AssertNothingFailed();
    }

    [Fact]
    public void Whoever_has_switched_off_the_music_hears_the_wheels()
    {
        GameLoop.RunFor(2);
        Assert.False(IsHeard("wheels"));
        Partner.Manager<SoundManager>().SetVolume("Music", 0);
        GameLoop.RunFor(1);
        Assert.True(IsHeard("wheels"));
        Lua("Journey.HaltHere()");
        GameLoop.RunFor(8);
        Assert.False(IsHeard("wheels"));
    }

    [Fact]
    public void Tab_reaches_what_drives_the_train_first()
    {
        Hand.Tap(Key.Tab);
        Assert.Equal("Btn_Halt", PointerEvents.Selected?.Owner.Name);
    }

    [Fact]
    public void A_window_that_closes_leaves_the_music_alone()
    {
        Panels.Open("UI/Settings/Settings");
        GameLoop.RunFor(2);
        var voices = AudioOutput.VoiceCount;
        Panels.GoBack();
        Assert.Equal(("UI/Journey/Journey", voices), (Panels.GetCurrentPanelURL(), AudioOutput.VoiceCount));
    }

    [Fact]
    public void Its_brake_and_its_steam_are_heard()
    {
        static string[] Heard() => [.. new[] { "braking", "steam" }.Where(IsHeard)];
        GameLoop.RunFor(2);
        Assert.Empty(Heard());
        foreach (var _ in new[] { 1, 2 })
        {
            Lua("Journey.Halt()");
            for (var tenths = 0; Journey.CurrTrainState != TrainState.Stop && tenths < 100; tenths++)
            {
                Assert.Equal(["braking"], Heard());
                GameLoop.RunFor(0.1);
            }
            Assert.Equal(["steam"], Heard());
            GameLoop.RunFor(2);
            Assert.Empty(Heard());
            Lua("Journey.Drive()");
            Assert.Equal(["steam"], Heard());
            GameLoop.RunFor(6);
        }
    }

    [Fact]
    public void It_is_also_heard_braking_when_it_is_halted_shortly_before_a_fight()
    {
        PutBeforeEnd(480 - Motes + 60);
        for (var tenths = 0; Journey.CurrTrainState != TrainState.Eventing && tenths < 100; tenths++)
            GameLoop.RunFor(0.1);
        // The fight takes over in the same frame.
        Lua("Journey.Halt()");
        GameLoop.RunFor(0.5);
        Assert.Equal((TrainState.Eventing, true), (Journey.CurrTrainState, IsHeard("braking")));
    }

    [Fact]
    public void The_nearest_is_met_first_wherever_its_line_lists_it()
    {
        Lua("""
            local list = Journey.Line().meetList
            list[#list + 1] = { eventId = FindRecord('AFKEventFactory', '荆棘墙'), place = 100 }
            Journey.Remember() CS.CBus.Instance:GetManager('TrainManager'):TravelOver() Journey.Go()
            """);
        GameLoop.RunFor(5);
        Assert.Equal("荆棘墙", CBus.Instance.GetCA(Journey.EventCtrl.LevelCtrl.CurrEvent!.id)!.idCN);
        AssertNothingFailed();
    }

    [Fact]
    public void It_stops_before_what_is_on_the_rails_and_goes_on_when_that_is_gone()
    {
        PutBeforeEnd(480 - Motes + 20);
        Ride(5);
        Assert.Equal((TrainState.Event, 0f), (Journey.CurrTrainState, Train.CurrSpeed));
        Assert.InRange(480 - Motes - Journey.HeadRemain, -0.5f, 0.5f);

        // Closing the prompt pays nothing, and the player is asked again before the train moves.
        Hand.Tap(Key.Escape);
        GameLoop.RunFor(0.5);
        Assert.Equal("false 1120", Lua("return tostring(Panels():IsTipOpened('UI/Common/Prompt')) .. ' ' .. PlayerData.Num(Config().goldItemId)"));
        Lua("Manager('LanguageManager'):ChangeLanguage('zh') Journey.Hurry()");
        GameLoop.RunFor(0.5);
        Assert.Equal((TrainState.Event, true, "铁轨上的灰蛾"), (Journey.CurrTrainState, Lua("return Panels():IsTipOpened('UI/Common/Prompt')"), Lua("return CommonTips.prompt.title")));
        Assert.Contains("号", ((DisplayTrain)Journey.DisplayTrainCtrl.FirstTrain!).UI!.GetBelow<TextRenderer>(includeInactive: true)!.Text);
        Assert.EndsWith((string)Lua("return '\\n' .. Text 'Squads/Grows'")!, (string)Lua("return CommonTips.prompt.text")!);
        Lua("CommonTips.prompt.onNo()");
        GameLoop.RunFor(1);
        Assert.Null(Journey.EventCtrl.LevelCtrl.CurrEvent);
        Assert.Equal(TrainState.AddSpeed, Journey.CurrTrainState);
        Assert.Equal("1080 true", Lua("return PlayerData.Num(Config().goldItemId) .. ' ' .. tostring(PlayerData.ServerData.trip.met['2'])"));
        AssertNothingFailed();
    }

    [Fact]
    public void Its_lamp_shoots_at_the_motes_and_not_at_the_engine()
    {
        PutBeforeEnd(480 - Motes + 28);
        var (aim, nearest) = (World.Find($"82800001:{480 - Motes}")!.Find("event/Aim")!.Position, float.MaxValue);
        for (var tenths = 0; tenths < 60; tenths++)
        {
            GameLoop.RunFor(0.1);
            foreach (var shot in CBus.Instance.GetFactory(nameof(AdvBulletFactory))!.Products.Cast<AdvBullet>())
            {
                var (from, place) = (shot.ctrl!.startPos, shot.view!.Position);
                Assert.InRange(place.x, from.x, aim.x + 0.5f);
                Assert.InRange(place.y, from.y - 0.01f, aim.y + 0.5f);
                nearest = MathF.Min(nearest, Vector3.Distance(place, aim));
            }
        }
        Assert.InRange(nearest, 0, 1);
        AssertNothingFailed();
    }

    [Fact]
    public void Its_lamp_waits_until_the_motes_are_in_sight()
    {
        Journey.ChangeBasicState(TrainState.Stop, 0, 480 - Motes + 13, 0, 0);
        GameLoop.RunFor(4);
        Assert.Empty(CBus.Instance.GetFactory(nameof(AdvBulletFactory))!.Products);
        Journey.ChangeBasicState(TrainState.Stop, 0, 480 - Motes + 2, 0, 0);
        GameLoop.RunFor(2);
        Assert.NotEmpty(CBus.Instance.GetFactory(nameof(AdvBulletFactory))!.Products);
        AssertNothingFailed();
    }

    [Fact]
    public void What_is_on_the_rails_is_fought_where_the_train_stands()
    {
        PutBeforeEnd(200);
        Lua("Journey.Remember() Journey.Fight(FindRecord('LevelFactory', '铁轨上的灰蛾'))");
        AssertInHills();
        Lua("Battles.Watch()");
        AssertInHills();
        Lua("Battles.LeaveOtherwise()");
        AssertInHills();
        AssertNothingFailed();

        static void AssertInHills()
        {
            GameLoop.RunFor(6);
            Assert.Equal("费罗山下", Partner.Manager<LevelManager>().bg!.ca.idCN);
            Partner.Manager<LevelManager>().GameOver(true, true);
            GameLoop.RunFor(2);
        }
    }

    [Fact]
    public void A_fight_that_a_tester_begins_on_the_way_leads_back_aboard()
    {
        Lua("Battles.Start(20100001, nil, true)");
        GameLoop.RunFor(6);
        Assert.Equal("Battle", World.Active.Name);
        Lua("Travel('Main', Battles.level, PlayerData.ServerData.station)");
        GameLoop.RunFor(6);
        Assert.True(Journey.IsInTrainMap);
        AssertNothingFailed();
    }

    [Theory]
    [InlineData("")]
    [InlineData("Journey.Rush()")]
    public void A_fight_that_is_over_while_the_train_brakes_for_it_doesnt_stop_it(string before)
    {
        PutBeforeEnd(480 - Motes + 60);
        Lua(before);
        for (var tenths = 0; Journey.CurrTrainState != TrainState.Eventing; tenths++)
        {
            Assert.True(tenths < 100, "The train never brakes.");
            GameLoop.RunFor(0.1);
        }
        GameLoop.RunFor(0.5);
        Lua("CS.CBus.Instance:GetManager('TrainManager'):LevelEventFinish()");
        GameLoop.RunFor(6);
        Assert.Equal((TrainState.Running, 8f), (Journey.CurrTrainState, Train.CurrSpeed));
        AssertNothingFailed();
    }

    [Theory]
    [InlineData("", 480 - Motes + 20, TrainState.Eventing)]
    [InlineData("CS.CBus.Instance:GetManager('TrainManager'):LevelEventFinish()", 30, TrainState.Arriving)]
    public void Full_steam_costs_nothing_while_the_train_has_to_brake(string before, float left, TrainState state)
    {
        Lua(before);
        PutBeforeEnd(left);
        for (var tenths = 0; tenths < 50 && Journey.CurrTrainState != state; tenths++)
            GameLoop.RunFor(0.1);
        Lua("Journey.Hurry()");
        GameLoop.RunFor(0.1);
        Assert.Equal((state, 1120.0), (Journey.CurrTrainState, Convert.ToDouble(Lua("return PlayerData.Num(Config().goldItemId)"))));
        AssertNothingFailed();
    }

    [Fact]
    public void A_click_that_was_meant_for_a_crate_answers_no_question()
    {
        PutBeforeEnd(480 - Motes + 20);
        for (var frames = 0; frames < 300 && !Panels.IsTipOpened("UI/Common/Prompt"); frames++)
            GameLoop.Frame(Clock.Step);
        var no = Panels.GetPanel("UI/Common/Prompt")!.Owner.Find("Group_Paper/Btn_No")!;
        foreach (var isAsked in new[] { true, false })
        {
            Hand.Click(no);
            GameLoop.RunFor(1);
            Assert.Equal(isAsked, Panels.IsTipOpened("UI/Common/Prompt"));
        }
        AssertNothingFailed();
    }

    [Fact]
    public void At_the_end_of_the_line_it_brakes_and_the_player_steps_out_at_the_next_station()
    {
        Lua("CS.CBus.Instance:GetManager('TrainManager'):LevelEventFinish()");
        GameSetting.Instance.SetTextureLimit(0);
        PutBeforeEnd(30);
        Ride(8);
        Assert.Equal((TrainState.Arrive, 3), (Journey.CurrTrainState, Quality.TextureLimit));
        Lua("CommonTips.prompt.onYes()");
        GameLoop.RunFor(4);
        // Every smith mends ploughs, and only Ferrow's makes them.
        Assert.Equal(100L, Lua("return PlayerData.ServerData.plough"));
        Assert.True(World.Find("EnginePlough")!.Children[0].Active);
        Assert.Equal(100L, Lua("PlayerData.ServerData.plough = 20 Plough.Mend(Journey.Next()) return PlayerData.ServerData.plough"));
        Lua("PlayerData.ServerData.plough = nil Plough.Mend(Journey.Next())");
        Assert.Null(Lua("return PlayerData.ServerData.plough"));
        Assert.Equal("费罗", CBus.Instance.GetCA(Convert.ToInt32(Lua("return PlayerData.ServerData.station")))!.idCN);
        Assert.False(Journey.IsInTrainMap);
        Assert.Null(World.Get("TrainMap"));
        Assert.NotNull(World.Get("Ferrow"));
        // Coarse textures are only used during the journey.
        Assert.Equal(0, Quality.TextureLimit);
        Assert.Equal(true, Lua("return Journey.isArranged"));
        Assert.Equal("UI/MainUI/MainUI", Panels.GetCurrentPanelURL());
        Assert.True(Panels.GetPanel("UI/MainUI/MainUI")!.Owner.Active);
        // The store is in Saltlamp.
        Assert.False(Panels.GetPanel("UI/MainUI/MainUI")!.Owner.Find("Btn_Store")!.Active);

        // The station is announced until the player turns to something else.
        Assert.True(IsAnnounced);
        Panels.Open("UI/Shop/Shop", "");
        GameLoop.RunFor(0.1);
        Assert.False(IsAnnounced);
        AssertNothingFailed();
    }

    [Theory]
    [InlineData(70)]
    [InlineData(160)]
    [InlineData(260)]
    public void It_comes_to_stand_at_the_station_without_a_jolt(int speed)
    {
        Lua("CS.CBus.Instance:GetManager('TrainManager'):LevelEventFinish()");
        Journey.ChangeBasicState(TrainState.Running, 0, 40, speed, speed);
        var (last, pace) = (0f, 0f);
        for (var steps = 0; steps < 1800 && Journey.CurrTrainState != TrainState.Arrive; steps++)
        {
            (last, pace) = (Train.RemainDistance, Train.CurrSpeed);
            GameLoop.Frame(Clock.Step);
        }
        Assert.Equal(TrainState.Arrive, Journey.CurrTrainState);
        Assert.InRange(pace, -0.1f, 0.1f);
        Assert.InRange(Train.RemainDistance, last - 0.01f, last + 0.01f);
        // As on another day
        last = Train.RemainDistance;
        Journey.Drive(speed);
        GameLoop.RunFor(0.5);
        Assert.Equal((TrainState.Arrive, last), (Journey.CurrTrainState, Train.RemainDistance));
        AssertNothingFailed();
    }

    [Fact]
    public void The_arrival_waits_until_the_player_has_answered_another_question()
    {
        Lua("CS.CBus.Instance:GetManager('TrainManager'):LevelEventFinish() CommonTips.Ask { text = 'Leave the train?', yes = 'Yes', no = 'No' }");
        PutBeforeEnd(30);
        GameLoop.RunFor(8);
        Assert.Equal((TrainState.Arrive, "Leave the train?"), (Journey.CurrTrainState, Lua("return CommonTips.prompt.text")));
        Hand.Tap(Key.Escape);
        GameLoop.RunFor(0.5);
        Assert.Equal((true, true), (Lua("return CommonTips.prompt.title == Text('Journey/Arrived', Journey.Next().name)"), Panels.IsTipOpened("UI/Common/Prompt")));
        AssertNothingFailed();
    }

    [Fact]
    public void What_waits_behind_another_question_is_asked_and_paid_once()
    {
        PutBeforeEnd(480 - Motes + 20);
        Lua("Train.PolluteClickEvent(FindRecord('AFKEventFactory', '静默潭'), 0, 80800002)");
        GameLoop.RunFor(5);
        // First the pool, then the motes.
        foreach (var isAsked in new[] { true, false })
        {
            Lua("require('UIPrompt/UIPromptLuaBehaviour')[3].Prompt_Group_Paper_Btn_No_Click()");
            GameLoop.RunFor(0.5);
            Assert.Equal(isAsked, Panels.IsTipOpened("UI/Common/Prompt"));
        }
        Assert.Equal(1080.0, Convert.ToDouble(Lua("return PlayerData.Num(Config().goldItemId)")));
        AssertNothingFailed();
    }

    [Theory]
    [InlineData("Journey.Remember() Travel('Login', 'Saltlamp', 'Viaduct', PlayerData.ClearLua)", "PlayerData.Enter('Hazel') ")]
    [InlineData("CommonTips.prompt.onYes()", "")]
    public void A_player_who_returns_to_a_fight_on_the_rails_is_asked_again_each_time(string leave, string enter)
    {
        Lua("PlayerData.name = 'Hazel'");
        PutBeforeEnd(480 - Motes + 5);
        GameLoop.RunFor(3);
        for (var time = 1; time <= 3; time++)
        {
            Lua(leave);
            GameLoop.RunFor(4);
            Lua(enter + "Travel('Main', 'Viaduct', 'Saltlamp')");
            GameLoop.RunFor(8);
            Assert.Equal((time, TrainState.Event, true), (time, Journey.CurrTrainState, Panels.IsTipOpened("UI/Common/Prompt")));
        }
        AssertNothingFailed();
    }

    [Theory]
    [InlineData("Journey.HaltHere()", 0)]
    [InlineData("", 8)]
    public void On_another_day_only_a_train_that_was_halted_stands(string before, float speed)
    {
        Lua("PlayerData.name = 'Hazel' CS.CBus.Instance:GetManager('TrainManager'):LevelEventFinish()");
        PutBeforeEnd(300);
        Lua(before);
        GameLoop.RunFor(2);
        Lua("Journey.Remember() Travel('Login', 'Saltlamp', 'Viaduct', PlayerData.ClearLua)");
        GameLoop.RunFor(4);
        Lua("PlayerData.Enter('Hazel') Travel('Main', 'Viaduct', 'Saltlamp')");
        GameLoop.RunFor(9);
        Assert.Equal((true, speed), (Journey.IsInTrainMap, Train.CurrSpeed));
        AssertNothingFailed();
    }

    [Fact]
    public void After_a_fight_in_an_adit_the_train_stands_where_it_was_halted()
    {
        Lua("CS.CBus.Instance:GetManager('TrainManager'):LevelEventFinish()");
        PutBeforeEnd(108);
        Lua("Journey.Halt()");
        GameLoop.RunFor(3);
        var halted = Journey.HeadRemain;
        Lua("Journey.Fight(FindRecord('LevelFactory', '旧坑道/1'), { adit = '80800001:0' })");
        GameLoop.RunFor(3);
        Lua("Journey.Win() Travel('Main', 'Pinewatch', 'Saltlamp')");
        GameLoop.RunFor(12);
        Assert.Equal((0f, true), (Train.CurrSpeed, Lua("return Journey.Stands()")));
        Assert.Equal(halted, Journey.HeadRemain, 0.5f);
        Assert.Equal(1, Convert.ToInt32(Lua("return PlayerData.ServerData.wayside.adits['80800001:0']")));
        Lua("Journey.Drive()");
        GameLoop.RunFor(2);
        Assert.InRange(Train.CurrSpeed, 1, 8.1f);
        AssertNothingFailed();
    }

    [Fact]
    public void After_a_fight_that_was_won_the_way_goes_on_from_there()
    {
        PutBeforeEnd(480 - Motes + 20);
        GameLoop.RunFor(5);
        Lua("place = Journey.Place() CommonTips.prompt.onYes()");
        GameLoop.RunFor(3);
        Assert.Equal("BattleMain", CBus.Instance.currentScene);
        // The crew's pages show the land around the train.
        Assert.InRange(Convert.ToDouble(Lua("return Journey.Place() - place")), -2, 2);
        Lua("Journey.Win()");
        Lua("Travel('Main', 'Pinewatch', 'Saltlamp')");
        GameLoop.RunFor(8);
        Assert.True(Journey.IsInTrainMap, string.Join('\n', Logged));
        Assert.Null(Journey.EventCtrl.LevelCtrl.CurrEvent);
        Assert.InRange(Journey.HeadRemain, 200, 480 - Motes);
        AssertNothingFailed();
    }

    [Fact]
    public void Whoever_goes_into_the_coaches_in_the_frame_of_the_departure_leaves_afterwards()
    {
        Lua("Train.Back() Journey.Watch() CommonTips.prompt.onYes()");
        GameLoop.RunFor(4);
        Lua("Journey.Start() Home.Enter()");
        GameLoop.RunFor(4);
        Assert.Equal("Home", CBus.Instance.currentScene);
        Lua("Home.Leave()");
        for (var tenths = 0; !Journey.IsInTrainMap; tenths++)
        {
            Assert.True(tenths < 80, "The train never leaves.");
            GameLoop.RunFor(0.1);
        }
        // It begins from standing, although the last journey was left on the way.
        Assert.InRange(Train.CurrSpeed, 0, 1);
        AssertNothingFailed();
    }

    [Fact]
    public void A_question_that_holds_the_game_holds_the_train()
    {
        Lua("CommonTips.Ask { text = 'Try again?', holdsGame = true }");
        GameLoop.RunFor(0.1);
        var place = Journey.HeadRemain;
        GameLoop.RunFor(5);
        Assert.Equal(place, Journey.HeadRemain);
        Panels.GetPanel("UI/Common/Prompt")!.Owner.Find("Group_Paper/Btn_Yes")!.Get<Button>()!.Click();
        GameLoop.RunFor(1);
        Assert.True(Journey.HeadRemain < place);
    }

    [Fact]
    public void A_train_that_drives_on_ends_no_sounds_of_others()
    {
        Journey.ChangeState(TrainState.Stop, null);
        GameLoop.RunFor(9);
        // One of the two was the train's own, and is used again.
        Sound[] hisses = [.. new[] { 30000506, 30000507 }.Select(static id => Partner.Manager<SoundManager>().CreateSound(id, "")!)];
        foreach (var hiss in hisses)
            hiss.Play();
        Journey.Drive(160);
        Assert.All(hisses, static hiss => Assert.False(hiss.isRecycled));
    }

    [Fact]
    public void A_rush_is_faster_for_a_while_and_then_slows_down_again()
    {
        Lua("CS.CBus.Instance:GetManager('TrainManager'):LevelEventFinish() Journey.Rush()");
        GameLoop.RunFor(0.3);
        // Brambles ahead need no second whistle.
        Lua("Train.StrikeReadyStep1()");
        Assert.Single(CBus.Instance.mainGO!.Children, static child => child.Name == "whistle");
        GameLoop.RunFor(6);
        Assert.Equal(TrainState.Rush, Journey.CurrTrainState);
        Assert.InRange(Train.CurrSpeed, 11, 13.1f);
        GameLoop.RunFor(6);
        Assert.Equal((TrainState.Running, 8f), (Journey.CurrTrainState, Train.CurrSpeed));

        // Full steam and the plough may shake the camera one right after the other.
        var rig = Journey.FreeCamera!;
        var ahead = rig.Owner.Forward;
        foreach (var seconds in new[] { 0.2, 1 })
        {
            rig.Shake();
            GameLoop.RunFor(seconds);
        }
        Assert.InRange(Vector3.Distance(ahead, rig.Owner.Forward), 0, 0.0001f);
        AssertNothingFailed();
    }

    [Fact]
    public void Whatever_the_driver_does_the_train_goes_on_as_before()
    {
        Lua("CS.CBus.Instance:GetManager('TrainManager'):LevelEventFinish()");
        GameLoop.RunFor(2);
        var before = Seen();
        foreach (var (act, seconds) in new[] { ("Journey.Rush()", 12), ("Journey.Rush()", 4), ("Journey.Halt()", 3), ("Train.KeyAstern()", 6) })
            for (var time = 1; time <= 2; time++)
            {
                PutBeforeEnd(400);
                Lua(act);
                Ride(seconds);
                Lua("Journey.Drive()");
                Ride(8);
                Assert.Equal($"{act} {time}\n{before}", $"{act} {time}\n{Seen()}");
            }
        AssertNothingFailed();
    }

    [Fact]
    public void Full_steam_burns_oil_and_leaves_crates_behind()
    {
        double Number(string text) => Convert.ToDouble(Lua("return " + text));
        const string Oil = "PlayerData.Num(Config().goldItemId)";
        // The crates are still out of reach.
        foreach (var crate in Partner.Factory<AFKEventFactory>().Products.OfType<TrainBoxEvent>().ToArray())
            crate.OnClickDown(null);
        Assert.Equal(1120, Number(Oil));
        Lua("Journey.Rush() Journey.Rush()");
        Assert.Equal(1110, Number(Oil));
        GameLoop.RunFor(4);
        Lua("Train.Box(0, 0, 0)");
        Assert.Equal(1110, Number(Oil));
        GameLoop.RunFor(8);
        Lua("Train.Box(0, 0, 0)");
        Assert.Equal(1135, Number(Oil));
        PutBeforeEnd(280);
        Partner.Factory<AFKEventFactory>().Products.OfType<TrainBoxEvent>().Single(static crate => crate.Distance == 280).OnClickDown(null);
        Assert.Equal(1160, Number(Oil));
        // A caught crate doesn't return on another day.
        Assert.Equal(true, Lua("return PlayerData.ServerData.trip.met['1']"));
        // The picture of a caught crate disappears.
        var caught = Partner.Manager<ResManager>().GetRes<Template>("Road/Crate")!.Instantiate();
        caught.Get<Animator>()!.Play("Click");
        GameLoop.RunFor(1);
        Assert.Equal(0, caught.Find("Side/Picture")!.LocalScale.x);
        AssertNothingFailed();
    }

    [Theory]
    [InlineData("Stop", "CommonTips.OpenArriveTip() Journey.Watch() CommonTips.prompt.onYes()")]
    [InlineData("Crate", "Train.Box(0, 0, 0)")]
    [InlineData("Shop", "Shops.Trade(GetCA(40200011))")]
    public void What_an_errand_asks_for_counts(string deed, string action)
    {
        Lua($"for _, errand in ipairs(Records 'QuestFactory') do if errand.deed == '{deed}' then PlayerData.ServerData.errand = {{ id = errand.id, num = 0 }} end end {action}");
        GameLoop.RunFor(4);
        Assert.Equal(1, Convert.ToInt32(Lua("return PlayerData.ServerData.errand.num")));
        AssertNothingFailed();
    }

    [Theory]
    [InlineData(8, TrainState.Running)]
    [InlineData(0.5, TrainState.ReduceSpeed)]
    public void In_fog_the_train_creeps_until_the_lamp_is_turned_up(double after, TrainState state)
    {
        var land = Partner.Manager<TrainEnvirParamManager>();
        int AroundCamera() => Partner.Manager<TrainCameraManager>().GetCameraObj(enCameraType.World)!.Parent!.ChildCount - (land.WeatherId > 0 ? 1 : 0);
        static float Thickness() => World.Find("Bank")!.Get<SpriteRenderer>()!.Color.a;
        var around = AroundCamera();
        for (var tries = 0; tries < 200 && land.WeatherId != 50000012; tries++)
            land.SetSpline(tries % 2 == 0 ? 90500002 : 90500001);
        Lua("Lamp.IsWanted = fog");
        GameLoop.RunFor(after);
        Assert.Equal(state, Journey.CurrTrainState);
        Assert.InRange(Train.CurrSpeed, 3.5f, state == TrainState.Running ? 3.5f : 7.9f);
        Lua("Journey.Rush()");
        Assert.Equal((state, true), (Journey.CurrTrainState, Thickness() > 0));
        Lua("Lamp.TurnUp()");
        GameLoop.RunFor(4);
        Assert.Equal((true, 8f, 0f), (Journey.GoLightingEffect!.Active, Train.CurrSpeed, Thickness()));
        for (var tries = 0; tries < 200 && land.WeatherId == 50000012; tries++)
            land.SetSpline(tries % 2 == 0 ? 90500002 : 90500001);
        GameLoop.RunFor(1.3);
        Assert.Equal((false, around), (Journey.GoLightingEffect.Active, AroundCamera()));
        AssertNothingFailed();
    }

    [Fact]
    public void Keys_wait_while_a_question_is_open()
    {
        PutBeforeEnd(480 - Motes + 20);
        GameLoop.RunFor(5);
        Input.SetKey(Key.W, true);
        GameLoop.RunFor(0.5);
        Assert.Equal((TrainState.Event, 0f), (Journey.CurrTrainState, Train.CurrSpeed));
        Lua("CommonTips.prompt.onNo() CS.CBus.Instance:GetManager('UIManager'):CloseTip('UI/Common/Prompt')");
        GameLoop.RunFor(2);
        Assert.Equal(TrainState.AddSpeed, Journey.CurrTrainState);
        Input.SetKey(Key.Space, true);
        GameLoop.RunFor(0.1);
        Assert.Equal(TrainState.Stopping, Journey.CurrTrainState);

        foreach (var isOpen in new[] { true, false })
        {
            Hand.Tap(Key.Escape);
            GameLoop.RunFor(0.5);
            Assert.Equal(isOpen, Panels.IsPanelOpened("UI/Settings/Settings"));
        }
        AssertNothingFailed();
    }

    [Theory]
    [InlineData(70)]
    [InlineData(160)]
    public void An_engine_without_oil_stands_where_the_Thistle_is_seen_at_any_speed(int speed)
    {
        Lua("PlayerData.ServerData.trip.isDry = true");
        Journey.ChangeBasicState(TrainState.Running, 0, 480 - 60, speed, speed);
        GameLoop.RunFor(12);
        Assert.Equal(TrainState.Stop, Journey.CurrTrainState);
        Assert.InRange(Convert.ToDouble(Lua("return Journey.Place()")), 82, 84);
    }

    [Fact]
    public void An_engine_without_oil_waits_for_the_Thistle_whatever_the_player_presses()
    {
        Lua("PlayerData.ServerData.trip.isDry = true");
        PutBeforeEnd(480 - 70);
        GameLoop.RunFor(5);
        Assert.Equal(TrainState.Stop, Journey.CurrTrainState);
        foreach (var key in new[] { Key.W, Key.S, Key.R })
            Hand.Tap(key);
        Lua("Journey.Hurry() Journey.Drive()");
        GameLoop.RunFor(0.5);
        Assert.Equal((TrainState.Stop, 0f), (Journey.CurrTrainState, Train.CurrSpeed));

        // Leaving the train and returning on another day gives no oil.
        Lua("PlayerData.name = 'Hazel' Panels():Open('UI/Settings/Settings')");
        GameLoop.RunFor(0.5);
        Hand.MoveTo(Panels.GetPanel("UI/Settings/Settings")!.Owner.Find("Group_Window/Btn_Leave")!);
        Hand.Click();
        GameLoop.RunFor(0.5);
        Lua("CommonTips.prompt.onYes()");
        GameLoop.RunFor(4);
        Assert.Equal("Login", CBus.Instance.currentScene);
        Lua("PlayerData.Enter('Hazel') Travel('Main', 'Viaduct', 'Saltlamp')");
        GameLoop.RunFor(8);
        Assert.Equal((TrainState.Stop, true), (Journey.CurrTrainState, Lua("return PlayerData.ServerData.trip.isDry")));
        for (var seconds = 0; seconds < 40 && !Panels.IsTipOpened("UI/Common/Prompt"); seconds++)
            GameLoop.RunFor(1);
        // The land shows its colours only where the lamp shines.
        var land = World.FindFirst<LampLit>()!.Owner.Get<SceneryRow>()!;
        Assert.Equal(0, land.Copies[0].Color.a);
        Lua("CommonTips.prompt.onYes()");
        GameLoop.RunFor(5);
        Assert.Equal((TrainState.Running, 8f), (Journey.CurrTrainState, Train.CurrSpeed));
        Assert.Equal(land.Color.a, land.Copies[0].Color.a);
        AssertNothingFailed();
    }

    /// <summary>Lets the train run, and nobody in it fall.</summary>
    private static void Ride(int seconds)
    {
        for (var tenths = 0; tenths < seconds * 10; tenths++)
        {
            var speed = Train.CurrSpeed;
            GameLoop.RunFor(0.1);
            Assert.InRange(speed - Train.CurrSpeed, -1, 2);
        }
    }

    /// <summary>How the train runs, and what shows its speed.</summary>
    private static string Seen()
    {
        var (eye, effects) = (Journey.MainCamera!, Journey.PostProcessVol!);
        return string.Join('\n', [
            $"{Journey.CurrTrainState} {Train.CurrSpeed} {string.Join(' ', Train.Trains!.Select(static coach => coach.Controller.Direction))}",
            $"{eye.FieldOfView} {effects.ChromaticAberration.intensity} {effects.LensDistortion.intensity} {effects.isEnableLD}",
            .. new[] { Journey.GoSpeedEffect, Journey.GoSpeedHide, Journey.GoBrakeEffect, Journey.GoLightingEffect }.Select(static effect => $"{effect?.Name} {effect?.Active}"),
        ]);
    }

    private static void PutBeforeEnd(float distance) => Journey.ChangeBasicState(TrainState.Running, 0, distance, 160, 160);
}

using Plume;

namespace Game.Tests.train;

/// <summary>What a player meets beside the rails and on them, on the way from Ferrow to the Glass Flats.</summary>
public class WaysideTests : StartedGameTest
{
    private const string Oil = "Config().goldItemId";

    private static InternalTrainManager Journey => Partner.Manager<TrainManager>().InternalTrainManager!;

    private void SetOut(string before = "")
    {
        Lua($"PlayerData.Enter('') {Experienced}PlayerData.ServerData.station = 83000002 {before} Travel('Main', 'Saltlamp', 'Ferrow')");
        GameLoop.RunFor(3);
        Lua("function Lamp.IsWanted() return false end Journey.Start()");
    }

    private static void PutAt(float place) => Journey.ChangeBasicState(TrainState.Running, 0, 480 - place, 160, 160);

    private static void Answer(string answer) => Lua($"CommonTips.prompt.{answer}() CS.CBus.Instance:GetManager('UIManager'):CloseTip('UI/Common/Prompt')");

    private static TrainBaseEvent Spot(string name) => (TrainBaseEvent)World.Find(name)!.GetBelow<tarn.home.TouchHandler>()!.data!;

    [Fact]
    public void A_hush_pool_makes_way_for_a_lamp_that_stays()
    {
        SetOut();
        GameLoop.RunFor(6);
        Lua("CS.CBus.Instance:GetManager('TrainManager'):LevelEventFinish()");
        PutAt(225);
        var pool = (TrainPolluteClickLevelEvent)Spot("0:82800005:80800002");
        pool.OnClickDown(pool);
        Assert.Equal(TrainState.Stopping, Journey.CurrTrainState);
        var oil = Convert.ToDouble(Lua($"return PlayerData.Num({Oil})"));
        Answer("onYes");
        GameLoop.RunFor(0.5);
        Assert.Equal(oil - 15, Convert.ToDouble(Lua($"return PlayerData.Num({Oil})")));
        Assert.Null(World.Find("0:82800005:80800002"));
        Assert.NotNull(World.Find("0:82800006:80800002"));
        // Each line has a first pool, and the others still wait for the player.
        Assert.Equal("""{"80800002:0":true}""", Lua("return Json.encode(PlayerData.ServerData.wayside.pools)"));
        // Nobody has to stop for it any more, also if two clicks fall into one slow frame.
        var lamp = (TrainPolluteClickLevelEvent)Spot("0:82800006:80800002");
        lamp.OnClickDown(lamp);
        lamp.OnClickDown(lamp);
        GameLoop.RunFor(3);
        Assert.Equal(8, Journey.InnerTrainCtrl.CurrSpeed, 0.1f);
        AssertNothingFailed();
    }

    [Theory]
    [InlineData("Train.PolluteClickEvent(FindRecord('AFKEventFactory', '静默潭'), 0, 80800002)")]
    [InlineData("Train.DungeonClickEvent(FindRecord('AFKEventFactory', '旧坑道'), 0, 80800002)")]
    [InlineData("Train.ClickLevelEvent(FindRecord('AFKEventFactory', '路边的人'), 0)")]
    public void A_train_that_the_player_has_halted_stands_after_a_question_too(string click)
    {
        SetOut();
        GameLoop.RunFor(6);
        Lua("CS.CBus.Instance:GetManager('TrainManager'):LevelEventFinish()");
        PutAt(264);
        Lua("Journey.Halt()");
        GameLoop.RunFor(3);
        Lua(click);
        Answer("onNo");
        GameLoop.RunFor(1);
        Assert.Equal(0, Journey.InnerTrainCtrl.CurrSpeed);
        AssertNothingFailed();
    }

    [Fact]
    public void The_train_waits_for_somebody_who_speaks_and_then_goes_on()
    {
        SetOut();
        GameLoop.RunFor(6);
        Lua("CS.CBus.Instance:GetManager('TrainManager'):LevelEventFinish()");
        PutAt(255);
        GameLoop.RunFor(0.5);
        var person = Journey.MainCamera!.WorldToScreen(Spot("80300012:0:82800008").View!.Position + Vector3.Up);
        Hand.Click(person.x, person.y);
        Assert.Equal(TrainState.Stopping, Journey.CurrTrainState);
        Answer("onYes");
        Assert.Equal(TrainState.AddSpeed, Journey.CurrTrainState);
        // He stays, also when the journey goes on another day, but can't be clicked any more.
        Assert.Equal((0, true), (World.Find("Resident")!.ChildCount, World.Find("Waver(Clone)") is not null));
        Lua("Wayside.Leave() Wayside.Arrange(Journey.Line(), PlayerData.ServerData.trip)");
        Assert.Equal((0, true), (World.Find("Resident")!.ChildCount, World.Find("Waver(Clone)") is not null));
        AssertNothingFailed();
    }

    [Fact]
    public void A_bellman_whose_lantern_the_player_has_lit_stays_on_his_bridge()
    {
        SetOut($"PlayerData.ServerData.station = 83000004 PlayerData.Give({Oil}, 200)");
        GameLoop.RunFor(6);
        // The motes on the first piece of the line only let the train pass.
        for (var piece = 0; piece < 2; piece++)
        {
            Journey.ChangeBasicState(TrainState.Running, piece, 90, 160, 160);
            GameLoop.RunFor(10);
            Answer("onNo");
            Assert.Equal(piece == 1, World.Find("SignalBridge(Clone)/Bellman") is not null);
        }
        Lua("Wayside.Leave() Wayside.Arrange(Journey.Line(), PlayerData.ServerData.trip)");
        Assert.NotNull(World.Find("SignalBridge(Clone)/Bellman"));
        AssertNothingFailed();
    }

    [Fact]
    public void Nobody_waits_twice_within_two_lines()
    {
        SetOut();
        GameLoop.RunFor(6);
        var met = new List<string>();
        for (var line = 82700001; line <= 82700005; line++)
        {
            Journey.PathInfos[0].lineId = line;
            foreach (var place in new[] { "Road/Wayside/Waver", "Road/Stop" })
            {
                var figures = Partner.Manager<ResManager>().GetRes<Template>(place, null)!.Instantiate(null).GetAllBelow<SkeletonRenderer>(includeInactive: true);
                GameLoop.RunFor(0.1);
                var look = Assert.Single(figures.Select(figure => figure.Skin).Distinct());
                Assert.NotNull(figures[0].Data!.FindSkin(look));
                Assert.DoesNotContain(look, met.TakeLast(2));
                met.Add(look);
            }
        }
        AssertNothingFailed();
    }

    [Theory]
    [InlineData("PlayerData.ServerData.plough = 100", StrikeState.Ready)]
    [InlineData("PlayerData.ServerData.plough = 0", StrikeState.Fail)]
    [InlineData("", StrikeState.NoHave)]
    public void The_plough_breaks_through_brambles_while_it_bears_it(string plough, StrikeState state)
    {
        SetOut(plough);
        GameLoop.RunFor(6);
        Lua("CS.CBus.Instance:GetManager('TrainManager'):LevelEventFinish()");
        // A halt on the way makes the plough no weaker.
        PutAt(352);
        Lua("Journey.Halt()");
        GameLoop.RunFor(4);
        Assert.Equal(StrikeState.None, Journey.CurrStrikeState);
        Lua("Journey.Drive()");
        GameLoop.RunFor(0.2);
        Assert.Equal(state, Journey.CurrStrikeState);
        if (state != StrikeState.Ready)
            return;
        Lua("Plough.Break()");
        GameLoop.RunFor(10);
        Assert.Null(Journey.EventCtrl.LevelCtrl.CurrEvent);
        Assert.InRange(Journey.HeadRemain, 0, 480 - 420);
        Assert.Equal(80.0, Convert.ToDouble(Lua("return PlayerData.ServerData.plough")));
        AssertNothingFailed();
    }

    [Theory]
    [InlineData("Journey.Halt()", 4, 0.5f)]
    [InlineData("Journey.Rush()", 2.2, 12)]
    // It brakes for the brambles already.
    [InlineData("Journey.Rush()", 4, 8)]
    public void The_plough_sets_a_halted_train_going_and_slows_no_fast_one(string before, double seconds, float least)
    {
        SetOut("PlayerData.ServerData.plough = 100");
        GameLoop.RunFor(6);
        Lua("CS.CBus.Instance:GetManager('TrainManager'):LevelEventFinish()");
        PutAt(358);
        GameLoop.RunFor(0.2);
        Lua(before);
        GameLoop.RunFor(seconds);
        Lua("Journey.Hurry()");
        GameLoop.RunFor(1);
        // A second press isn't one for full steam.
        var oil = Lua($"return PlayerData.Num({Oil})");
        Lua("Journey.Hurry()");
        Assert.Equal((StrikeState.Start, oil), (Journey.CurrStrikeState, Lua($"return PlayerData.Num({Oil})")));
        Assert.InRange(Journey.InnerTrainCtrl.CurrSpeed, least, 13.1f);
        Lua("Train.KeyAstern()");
        GameLoop.RunFor(0.1);
        Lua("Journey.Hurry()");
        Assert.Equal((TrainState.AddSpeed, oil), (Journey.CurrTrainState, Lua($"return PlayerData.Num({Oil})")));
        AssertNothingFailed();
    }

    [Fact]
    public void Whoever_runs_dry_is_brought_oil_from_behind()
    {
        SetOut($"PlayerData.Give({Oil}, 3 - PlayerData.Num({Oil}))");
        Answer("onYes");
        Assert.Equal(0L, Lua($"return PlayerData.Num({Oil})"));
        GameLoop.RunFor(6);
        PutAt(66);
        GameLoop.RunFor(6);
        // Something moves the train on when the other one brakes already.
        while (Journey.TrailerTrainCtrl.StateCtrl.CurrTrainState != TrailerTrainState.Stopping)
            GameLoop.RunFor(0.1);
        Journey.InnerTrainCtrl.SetTrainInfo(0, Journey.HeadRemain - 6);
        GameLoop.RunFor(14);
        Assert.Equal((TrainState.Stop, TrailerTrainState.Stop), (Journey.CurrTrainState, Journey.TrailerTrainCtrl.StateCtrl.CurrTrainState));
        // The picture of its engine is 3.8 long.
        Assert.InRange(Journey.InnerTrainCtrl.LastTrain!.Position - Journey.TrailerTrainCtrl.FirstTrain!.Position, 3.8f, 4);
        Assert.Equal((false, true), (Journey.InnerTrainCtrl.go_LightEffect!.Active, Journey.InnerTrainCtrl.go_BreakEffect!.Active));
        Answer("onYes");
        GameLoop.RunFor(1);
        Assert.Equal(TrainState.AddSpeed, Journey.CurrTrainState);
        Assert.Equal((true, false), (Journey.InnerTrainCtrl.go_LightEffect.Active, Journey.InnerTrainCtrl.go_BreakEffect.Active));
        AssertNothingFailed();
    }

    [Fact]
    public void At_the_first_lamp_the_train_halts_once_by_itself()
    {
        SetOut("PlayerData.ServerData.station = 83000005");
        GameLoop.RunFor(6);
        Lua("CS.CBus.Instance:GetManager('TrainManager'):LevelEventFinish()");
        PutAt(200);
        while (Journey.CurrTrainState == TrainState.Running)
            GameLoop.RunFor(0.1);
        // Full steam wouldn't change that, so it costs nothing.
        var oil = Lua($"return PlayerData.Num({Oil})");
        Lua("Journey.Hurry()");
        Assert.Equal((TrainState.Eventing, oil), (Journey.CurrTrainState, Lua($"return PlayerData.Num({Oil})")));
        GameLoop.RunFor(10);
        var sessions = Partner.Manager<R.MapEvent.MapSessionManager>();
        Assert.Equal("第一盏灯", sessions.currentSession?.ca.idCN);
        Assert.Null(Journey.EventCtrl.NeedleEventCtrl.CurrEvent);
        Assert.Equal(true, Lua("return Wayside.IsKnown(FindRecord('AFKEventFactory', '第一盏灯'))"));
        AssertNothingFailed();
    }

    [Fact]
    public void A_line_may_have_nothing_beside_it()
    {
        SetOut("Journey.Line().areaId, Journey.Line().peopleId = 0, 0");
        GameLoop.RunFor(6);
        Assert.Equal("UI/Journey/Journey", Panels.GetCurrentPanelURL());
        AssertNothingFailed();
    }

    [Theory]
    [InlineData(83000001, "Pin_1", 297, "UI/Dialog/Dialog")]
    [InlineData(83000005, "Pin_5", 202, "UI/MapSession/MapSession")]
    public void What_stops_the_train_on_its_way_to_a_view_comes_first_and_once(int station, string pin, float place, string panel)
    {
        SetOut($"PlayerData.ServerData.station = {station}");
        GameLoop.RunFor(6);
        Lua("CS.CBus.Instance:GetManager('TrainManager'):LevelEventFinish()");
        PutAt(place);
        Partner.Manager<R.MapEvent.MapSessionManager>().OnClickNeddle(World.Find("Env_UI/" + pin)!.GetBelow<tarn.home.TouchHandler>()!.data);
        GameLoop.RunFor(12);
        Assert.Equal((panel, 0f), (Panels.GetCurrentPanelURL(), Journey.InnerTrainCtrl.CurrSpeed));
        if (Panels.IsPanelOpened("UI/Dialog/Dialog"))
            Lua("local steps = require 'UIDialog/StorySteps' steps.Skip() steps.Answer(2) steps.Skip()");
        else
            Hand.Tap(Key.Escape);
        GameLoop.RunFor(5);
        Assert.Equal(("UI/Journey/Journey", 8f), (Panels.GetCurrentPanelURL(), Journey.InnerTrainCtrl.CurrSpeed));
        AssertNothingFailed();
    }

    [Theory]
    [InlineData(300)]
    [InlineData(345)]
    public void A_train_that_is_just_starting_stands_again_before_a_view(float place)
    {
        SetOut();
        GameLoop.RunFor(6);
        Lua("CS.CBus.Instance:GetManager('TrainManager'):LevelEventFinish()");
        PutAt(place);
        Lua("Journey.HaltHere()");
        GameLoop.RunFor(2);
        Lua("Journey.Rush()");
        GameLoop.RunFor(0.1);
        Assert.Equal((TrainState.Rush, 0f), (Journey.CurrTrainState, Journey.InnerTrainCtrl.CurrSpeed));
        Partner.Manager<R.MapEvent.MapSessionManager>().OnClickNeddle(World.Find("Env_UI/Pin_2")!.GetBelow<tarn.home.TouchHandler>()!.data);
        for (var tenths = 0; !Tweens.Has(Journey.MainCamera!.Owner); tenths++)
        {
            Assert.True(tenths < 120, "The view never opens.");
            GameLoop.RunFor(0.1);
        }
        GameLoop.RunFor(1);
        Assert.Equal((TrainState.Stop, 0f), (Journey.CurrTrainState, Journey.InnerTrainCtrl.CurrSpeed));
        AssertNothingFailed();
    }

    [Fact]
    public void A_train_just_before_a_sight_stays_for_all_its_views_and_so_does_its_light()
    {
        SetOut();
        GameLoop.RunFor(6);
        Lua("CS.CBus.Instance:GetManager('TrainManager'):LevelEventFinish()");
        Journey.ChangeBasicState(TrainState.Stop, 0, 480 - 319.2f, 0, 0);
        GameLoop.RunFor(0.1);
        var land = World.FindAll<LampLit>().First(static lit => lit.Owner.Parent!.Name == "Near").Owner.Get<SceneryRow>()!;
        var light = Light();
        foreach (var (pin, view) in new[] { ("Pin_2", 17), ("Pin_2_Near", 6.4f) })
        {
            Partner.Manager<R.MapEvent.MapSessionManager>().OnClickNeddle(World.Find("Env_UI/" + pin)!.GetBelow<tarn.home.TouchHandler>()!.data);
            GameLoop.RunFor(2);
            Assert.Equal((view, 0f), (Journey.MainCamera!.FieldOfView, Journey.InnerTrainCtrl.CurrSpeed));
            Assert.Equal(light, Light(), 0.01f);
        }
        AssertNothingFailed();

        // Where the engine is in the lamp's light
        float Light() => System.Numerics.Vector3.Transform(Journey.InnerTrainCtrl.FirstTrain!.Controller.Owner.Position, land.Copies[0].Values.GetMatrix("_SoftMask_PosWSToMask")).X;
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_turns_back_before_the_camera_has_arrived_drives_on(bool isStillBraking)
    {
        SetOut();
        GameLoop.RunFor(6);
        Lua("CS.CBus.Instance:GetManager('TrainManager'):LevelEventFinish()");
        var (eye, sessions) = (Journey.MainCamera!, Partner.Manager<R.MapEvent.MapSessionManager>());
        var view = (eye.Owner.LocalPosition, eye.FieldOfView);
        PutAt(318);
        sessions.OnClickNeddle(World.Find("Env_UI/Pin_2")!.GetBelow<tarn.home.TouchHandler>()!.data);
        while (isStillBraking ? Journey.CurrTrainState != TrainState.Stopping : !Tweens.Has(eye.Owner))
            GameLoop.RunFor(0.1);
        Hand.MoveTo(Panels.GetPanel("UI/MapSession/MapSession")!.Owner.Find("Group_Header/Btn_Back")!);
        Hand.Click();
        Hand.Click();
        GameLoop.RunFor(3);
        Assert.Null(sessions.currentSession);
        // The panel that makes way for the view's may close only now.
        sessions.OpenSessionUI();
        Assert.Equal(view, (eye.Owner.LocalPosition, eye.FieldOfView));
        Assert.InRange(Journey.InnerTrainCtrl.CurrSpeed, 1, 8.1f);
        AssertNothingFailed();
    }

    [Fact]
    public void A_view_may_keep_the_player_who_turns_back()
    {
        SetOut();
        GameLoop.RunFor(6);
        Lua("CS.CBus.Instance:GetManager('TrainManager'):LevelEventFinish()");
        PutAt(318);
        var sessions = Partner.Manager<R.MapEvent.MapSessionManager>();
        sessions.OnClickNeddle(World.Find("Env_UI/Pin_2")!.GetBelow<tarn.home.TouchHandler>()!.data);
        GameLoop.RunFor(9);
        var view = sessions.currentSession!;
        foreach (var (answer, leaving, next) in new[] { ("break", "RETURN_TO_WORLD", view), ("", "NONE", view), ("", "POP", null) })
        {
            Lua($"function SignalBox.Enter() return '{answer}' end local view = GetCA({view.ca.id}) view.onLeaveId, view.onLeaveActon = FindRecord('LogicFactory', '信号楼/进门'), '{leaving}'");
            Hand.MoveTo(Panels.GetPanel("UI/MapSession/MapSession")!.Owner.Find("Group_Header/Btn_Back")!);
            Hand.Click();
            GameLoop.RunFor(1);
            Assert.Equal(next, sessions.currentSession);
        }
        // No other view lies below this one.
        Assert.InRange(Journey.InnerTrainCtrl.CurrSpeed, 0.5f, 8.1f);
        AssertNothingFailed();
    }

    [Theory]
    [InlineData(StrikeState.None, 300, 3)]
    [InlineData(StrikeState.Start, 358, 0.5)]
    public void A_fast_train_that_halts_shows_no_speed_and_sights_are_seen_from_near(StrikeState plough, float place, double seconds)
    {
        SetOut("PlayerData.ServerData.plough = 100");
        GameLoop.RunFor(6);
        Lua("CS.CBus.Instance:GetManager('TrainManager'):LevelEventFinish()");
        PutAt(place);
        GameLoop.RunFor(0.2);
        Lua("Journey.Hurry()");
        GameLoop.RunFor(seconds);
        Assert.Equal(plough, Journey.CurrStrikeState);
        Lua("Journey.HaltHere()");
        GameLoop.RunFor(2);
        Assert.Equal((0f, 0f), (Journey.InnerTrainCtrl.CurrSpeed, Journey.PostProcessVol!.ChromaticAberration.intensity));
        Partner.Manager<R.MapEvent.MapSessionManager>().OnClickNeddle(World.Find("Env_UI/Pin_2")!.GetBelow<tarn.home.TouchHandler>()!.data);
        GameLoop.RunFor(9);
        Assert.Equal(17, Journey.MainCamera!.FieldOfView, 0.1f);
        AssertNothingFailed();
    }

    [Fact]
    public void A_sight_is_looked_at_from_near_and_nearer_and_the_train_goes_on()
    {
        // The goat comes first, which has no view.
        SetOut("local sights = GetCA(Journey.Line().areaId).sightList sights[1], sights[2] = sights[2], sights[1] GetCA(51000003).rotationMinX, GetCA(51000003).rotationMaxX = 0, 0");
        GameLoop.RunFor(6);
        Lua("CS.CBus.Instance:GetManager('TrainManager'):LevelEventFinish()");
        PutAt(318);
        var sessions = Partner.Manager<R.MapEvent.MapSessionManager>();
        sessions.OnClickNeddle(World.Find("Env_UI/Pin_2") is { } pin ? pin.GetBelow<tarn.home.TouchHandler>()!.data : null);
        GameLoop.RunFor(9);
        Assert.InRange(480 - Journey.HeadRemain, 339, 343);
        // Its question would end with the train driving away.
        var pool = (TrainPolluteClickLevelEvent)Spot("1:82800005:80800002");
        pool.OnClickDown(pool);
        Assert.False(Panels.IsTipOpened("UI/Common/Prompt"));
        Assert.Equal(16.9f, Journey.MainCamera!.FieldOfView, 0.5f);
        Assert.Equal("seen", Lua("return PlayerData.ServerData.wayside.flags.sights['2']"));
        // This view has limits for the sides only.
        var (eye, ahead) = (Journey.MainCamera.Owner, Journey.MainCamera.Owner.LocalEulerAngles);
        Hand.MoveTo(960, 500);
        Hand.Press();
        Hand.MoveTo(900, 500);
        Assert.NotEqual(ahead, eye.LocalEulerAngles);
        Hand.Release();
        sessions.OnClickNeddle(World.Find("Env_UI/Pin_2_Near")!.GetBelow<tarn.home.TouchHandler>()!.data);
        GameLoop.RunFor(2);
        Assert.Equal(true, Lua($"return PlayerData.ServerData.wayside.pins[tostring(FindRecord('MapNeedleFactory', '盐上的船/近看'))]"));
        sessions.Goback();
        GameLoop.RunFor(2);
        Assert.Null(sessions.currentSession!.parent);
        // The locker is empty now.
        Assert.False(World.Find("Env_UI/Pin_2_Near") is { Active: true });
        // A pin that is a find itself doesn't come back after the view.
        Lua("local ship = FindRecord('MapNeedleFactory', '盐上的船') GetCA(ship).justOnce = true PlayerData.ServerData.wayside.pins[tostring(ship)] = true");
        Lua("CS.CBus.Instance:GetManager('MapSessionManager'):GobackToMainScene()");
        GameLoop.RunFor(1);
        Assert.False(World.Find("Env_UI/Pin_2") is { Active: true });
        Assert.True(Panels.GetPanel("UI/Journey/Journey")!.Owner.Active);
        Assert.False(Panels.GetPanel("UI/MainUI/MainUI")!.Owner.Active);
        pool.OnClickDown(pool);
        Assert.True(Panels.IsTipOpened("UI/Common/Prompt"));
        AssertNothingFailed();
    }

    [Fact]
    public void Scripts_learn_what_the_server_remembers_as_values_and_moves_without_time_end_at_once()
    {
        SetOut("PlayerData.ServerData.wayside = { pools = {}, adits = {}, pins = {}, flags = { sights = { lamp = 1, height = 2.5, isLit = true, steps = { 3 } } } }");
        GameLoop.RunFor(6);
        var sessions = Partner.Manager<R.MapEvent.MapSessionManager>();
        object? answer = null;
        sessions.ApplyProduct(53000001, null, (_, value) => answer = value, null, null);
        var known = Assert.IsType<Dictionary<string, object?>>(answer);
        Assert.Equal([1, 2.5, true, "seen"], new[] { known["lamp"], known["height"], known["isLit"], known["1"] });
        Assert.Equal([3], Assert.IsType<List<object?>>(known["steps"]));
        var isThere = false;
        sessions.MoveTo("Tail", false, 0, () => isThere = true);
        Assert.True(isThere);
        sessions.ClearGlobalNeedles();
        sessions.SetGlobalNeedle(52000003);
        Assert.NotNull(World.Find("Env_UI/Pin_2")!.GetBelow<tarn.home.TouchHandler>()!.clickUpAction);
        isThere = false;
        sessions.MoveTo("Boat", true, 2, () => isThere = true);
        sessions.ResetCamera(false, 0);
        Assert.True(isThere);
        // A move that was replaced doesn't take the camera back, and lets its script go on.
        Journey.ChangeBasicState(TrainState.Stop, 0, 150, 0, 0);
        isThere = false;
        sessions.MoveTo("Boat", true, 2, () => isThere = true);
        sessions.MoveTo("Tail", true, 0.5f, null);
        Assert.True(isThere);
        GameLoop.RunFor(3);
        Assert.Equal(73.5f, Journey.MainCamera!.Owner.Position.x, 0.1f);
        AssertNothingFailed();
    }
}

using tarn.home;

namespace Game.Tests.home;

/// <summary>The snowman at Deepcut, whose train comes when the player is there for the second time.</summary>
public class StagedSceneTests : StartedGameTest
{
    private const string Scene = "Station/Snowman";
    private const string WithSky = "GetCA(83400001).skybox = 'Road/Lamplight' ";
    private const int Saltlamp = 83000001, Deepcut = 83000005;

    [Theory]
    [InlineData(1)]
    [InlineData(34)]
    public void The_train_comes_on_the_second_visit_and_only_once(float seconds)
    {
        Lua(WithSky + "PlayerData.Enter('') Travel('Main', 'Saltlamp', 'Saltlamp')");
        GameLoop.RunFor(8);
        GoTo(Deepcut);
        // Back from the coaches, the player is still on the same visit.
        Lua("Staged.Arrive()");
        GameLoop.RunFor(12);
        Assert.True(World.Find("Snowman")?.Active);
        Assert.Null(Playing);
        GoTo(Saltlamp);
        var sky = RenderSettings.Sky;
        GoTo(Deepcut);
        Assert.True(Playing?.isRunning);
        Assert.NotEqual(sky, RenderSettings.Sky);
        Assert.Equal("TimelineCamera(Clone)", Camera.Main?.Owner.Name);
        Screen.WindowIs(900, 1400);
        GameLoop.RunFor(0.1f);
        Assert.InRange(Camera.Main!.WorldToScreen(Playing!.go!.Find("Wren")!.Position).x, 0, 900);

        GameLoop.RunFor(seconds);
        if (seconds < 30)
            Lua("require('UIStaged/UIStagedLuaBehaviour')[3].Staged_Btn_Skip_Click()");
        GameLoop.RunFor(2);
        Assert.Equal((null, sky, "EnvCamera"), (Playing, RenderSettings.Sky, Camera.Main?.Owner.Name));
        Assert.False(World.Find("Snowman")?.Active ?? false);
        GoTo(Saltlamp);
        GoTo(Deepcut);
        Assert.Null(Playing);
        AssertNothingFailed();
    }

    [Fact]
    public void It_waits_until_the_player_has_time_and_stays_in_its_place()
    {
        Lua($"PlayerData.Enter('') PlayerData.ServerData.visits = {{ count = {{ ['{Deepcut}'] = 1 }}, seen = {{}} }} Travel('Main', 'Saltlamp', 'Saltlamp')");
        GameLoop.RunFor(8);
        Lua($"PlayerData.ServerData.station = {Deepcut} Journey.Arrange()");
        GameLoop.RunFor(5);
        Lua("Journey.Ask()");
        GameLoop.RunFor(8);
        Assert.Equal((null, true), (Playing, Panels.IsTipOpened("UI/Common/Prompt")));
        // The train leaves just before it.
        Panels.CloseTip();
        GameLoop.RunFor(1.3);
        Lua("Journey.Start()");
        GameLoop.RunFor(12);
        Assert.Equal((null, true), (Playing, Partner.Manager<TrainManager>().IsInTrainMap));

        var tickets = Lua("return PlayerData.Num(Config().ticketItemId)");
        Lua("Train.Back() Journey.Watch() CommonTips.prompt.onYes()");
        GameLoop.RunFor(14);
        Assert.True(Playing?.isRunning);
        // Nobody thanks for a journey that has led back.
        Assert.Equal(tickets, Lua("return PlayerData.Num(Config().ticketItemId)"));
        // A scene that the player doesn't see to its end comes again.
        Lua("Travel('Login', 'Saltlamp', 'Saltlamp')");
        GameLoop.RunFor(4);
        // Its camera would cover every later station.
        Assert.DoesNotContain(World.FindAll<Camera>(), static camera => camera.Owner.Name == "TimelineCamera(Clone)");
        Lua("Travel('Main', 'Saltlamp', 'Saltlamp')");
        GameLoop.RunFor(14);
        Assert.True(Playing?.isRunning);
        AssertNothingFailed();
    }

    [Fact]
    public void A_scene_leaves_the_sky_and_other_scenes_actors_as_they_were()
    {
        const string Other = "Places/Wayside/Traveller", Actor = "skeletons/ilse";
        Lua(WithSky + "PlayerData.Enter('') Travel('Main', 'Saltlamp', 'Saltlamp')");
        GameLoop.RunFor(8);
        var (scenes, sky) = (Partner.Manager<TimelineManager>(), RenderSettings.Sky);
        // Started again while it plays.
        for (var times = 0; times < 2; times++)
            scenes.AddTimeLine(83400001, Scene, default, null);
        // A speed holds for one run.
        scenes.AddTimelineSpeed(Scene, 5);
        scenes.RemoveTimeLine(Scene);
        scenes.AddTimeLine(83400001, Scene, default, null);
        Assert.Equal(1, Playing!.playableDirector!.Speed);
        scenes.AddTimeLine(0, Other, default, null);
        scenes.ReplaceActor(Scene, "Wren", Actor);
        scenes.ReplaceActor(Other, "Waits", Actor);
        var figure = scenes.GetTimeLineByPath(Other)!.go!.GetBelow<SkeletonRenderer>()!;
        scenes.CompleteRemoveTimeLine(Scene);
        Partner.Manager<ResManager>().resloader!.GCImmediate();
        Assert.Equal((sky, true), (RenderSettings.Sky, Alive(figure.Data)));

        // One that begins while another plays, and one that begins anew when it ends.
        scenes.AddTimeLine(83400001, Scene, default, () => scenes.AddTimeLine(0, Scene, default, null));
        scenes.CompleteRemoveTimeLine(Other);
        scenes.AddTimeLine(83400001, Other, default, null);
        scenes.CompleteRemoveTimeLine(Scene);
        scenes.CompleteRemoveTimeLine(Other);
        Partner.Manager<ResManager>().resloader!.GCImmediate();
        Assert.Equal((sky, true), (RenderSettings.Sky, Alive(Playing!.go!.GetBelow<SkeletonRenderer>(includeInactive: true)!.Data)));

        // Whoever has started a scene may be gone before it ends.
        Lua("Staged.Play(GetCA(83400001), function() end) CS.CBus.Instance:ChangeScene('Login')");
        GameLoop.RunFor(4);
        Assert.DoesNotContain(World.FindAll<Camera>(), static camera => camera.Owner.Name == "TimelineCamera(Clone)");
    }

    [Fact]
    public void A_scene_that_another_panel_has_closed_stays_closed()
    {
        Lua("PlayerData.Enter('') Travel('Main', 'Saltlamp', 'Saltlamp')");
        GameLoop.RunFor(8);
        Panels.Open("UI/Staged/Staged", "83400001");
        GameLoop.RunFor(2);
        Panels.Open("UI/Bag/Bag");
        GameLoop.RunFor(1);
        Panels.GoBack();
        GameLoop.RunFor(2);
        Assert.Null(Playing);
        AssertNothingFailed();
    }

    private static TimeLine? Playing => Partner.Manager<TimelineManager>().GetTimeLineByPath(Scene);

    private static void GoTo(int station)
    {
        Lua($"PlayerData.ServerData.station = {station} Journey.Arrange()");
        GameLoop.RunFor(12);
    }
}

using tarn.home;

namespace Game.Tests.home;

/// <summary>The snowman at Deepcut, whose train comes when the player is there for the second time.</summary>
public class StagedSceneTests : StartedGameTest
{
    private const string Scene = "Station/Snowman";
    private const int Saltlamp = 83000001, Deepcut = 83000005;

    [Theory]
    [InlineData(1)]
    [InlineData(34)]
    public void The_train_comes_on_the_second_visit_and_only_once(float seconds)
    {
        Lua("PlayerData.Enter('') Travel('Main', 'Saltlamp', 'Saltlamp')");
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
        Lua("Train.Back() CommonTips.prompt.onYes()");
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

    private static TimeLine? Playing => Partner.Manager<TimelineManager>().GetTimeLineByPath(Scene);

    private static void GoTo(int station)
    {
        Lua($"PlayerData.ServerData.station = {station} Journey.Arrange()");
        GameLoop.RunFor(12);
    }
}

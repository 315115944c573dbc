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

    private static TimeLine? Playing => Partner.Manager<TimelineManager>().GetTimeLineByPath(Scene);

    private static void GoTo(int station)
    {
        Lua($"PlayerData.ServerData.station = {station} Journey.Arrange()");
        GameLoop.RunFor(12);
    }
}

using Laps;

namespace Game.Tests.app;

/// <summary>An evening goes through many scenes, and none may leave anything behind.</summary>
public class LapTests : StartedGameTest
{
    [Fact]
    public void Laps_around_all_scenes_leave_nothing_behind()
    {
        SceneLap.Run();
        var second = SceneLap.Run();
        SceneLap.Run();
        Assert.Equal("", SceneLap.Run().Beyond(second));
        AssertNothingFailed();
    }
}

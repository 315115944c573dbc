namespace Game.Tests.train;

public class BackgroundTests : StartedGameTest
{
    [Fact]
    public void A_new_wish_for_a_place_replaces_one_that_still_waits()
    {
        Lua("PlayerData.Enter('') Travel('Main', 'Viaduct', 'Saltlamp')");
        GameLoop.RunFor(4);
        var main = Manager<MainManager>();
        main.SetTrainMode(false, "Pinewatch", 30, null);
        main.SetTrainMode(false, "Ferrow", 0, null);
        GameLoop.RunFor(2);
        Assert.Equal("Ferrow", main.curSceneName);
        main.SetTrainMode(false, "Pinewatch", 30, null);
        main.SetTrainMode(false, "Ferrow", 0, null);
        GameLoop.RunFor(2);
        Assert.Equal("Ferrow", main.curSceneName);
        Assert.NotNull(World.Get("Ferrow"));
        AssertNothingFailed();
    }
}

namespace Game.Tests.train;

public class BackgroundTests : StartedGameTest
{
    [Fact]
    public void A_new_wish_for_a_place_replaces_one_that_still_waits()
    {
        Lua("PlayerData.Enter('') Travel('Main', 'Viaduct', 'Saltlamp')");
        GameLoop.RunFor(4);
        var main = Partner.Manager<MainManager>();
        main.SetTrainMode(false, "Pinewatch", 30, null);
        main.SetTrainMode(false, "Ferrow", 0, null);
        GameLoop.RunFor(2);
        Assert.Equal("Ferrow", main.curSceneName);
        main.SetTrainMode(false, "Pinewatch", 30, null);
        main.SetTrainMode(false, "Ferrow", 0, null);
        GameLoop.RunFor(2);
        Assert.Equal("Ferrow", main.curSceneName);
        Assert.NotNull(World.Get("Ferrow"));

        // A place that is still loading is dropped when another one is requested.
        main.SetTrainMode(false, "Pinewatch", 0, null);
        main.SetTrainMode(false, "Deepcut", 0, null);
        GameLoop.RunFor(2);
        Assert.Equal("Deepcut", World.Active.Name);
        Assert.Null(World.Get("Pinewatch"));

        // A place that is being left can be requested again.
        var isThere = false;
        main.SetTrainMode(false, "Pinewatch", 0, null);
        main.SetTrainMode(false, "Deepcut", 0, () => isThere = true);
        GameLoop.RunFor(2);
        Assert.True(isThere && World.Get("Deepcut") is not null);
        AssertNothingFailed();

        main.DelayLoading("Login", 0, false);
        GameLoop.RunFor(4);
        Assert.Equal("Login", World.Active.Name);
    }

    [Fact]
    public void A_fight_that_is_left_before_its_adit_has_come_leaves_nothing_behind()
    {
        Lua("PlayerData.Enter('') adit = FindRecord('LevelFactory', '旧坑道/1') PlayerData.ServerData.won = { [tostring(adit)] = 'won' } Battles.Start(adit)");
        while (!CBus.Instance.IsBetweenScenes)
            GameLoop.RunFor(Clock.Step);
        CBus.Instance.ChangeScene("Login");
        GameLoop.RunFor(4);
        Assert.Equal(["Login"], World.All.Select(static scene => scene.Name));
        AssertNothingFailed();
    }

    [Fact]
    public void The_old_adit_is_whole_at_the_second_fight_too()
    {
        Lua("PlayerData.Enter('') adit = FindRecord('LevelFactory', '旧坑道/1') PlayerData.ServerData.won = { [tostring(adit)] = 'won' }");
        for (var fight = 0; fight < 3; fight++)
        {
            Lua("Battles.Start(adit)");
            GameLoop.RunFor(6);
            var timber = World.Find("Environment/Timber");
            Assert.True(Alive(timber), $"fight {fight}");
            Assert.Equal(2, timber.Parent!.Children.Count(static part => part.Name.StartsWith("Timber", StringComparison.Ordinal)));
            Assert.InRange(timber.Position.x, -1, 1);
        }
        AssertNothingFailed();
    }

    [Fact]
    public void Each_adit_is_seen_by_its_own_camera_also_after_another_one()
    {
        Lua($"PlayerData.Enter('') {Experienced}");
        foreach (var (level, place) in new[] { (1, "Adit"), (2, "AditDeep"), (1, "Adit") })
        {
            Lua($"Battles.Start(FindRecord('LevelFactory', '旧坑道/{level}'))");
            GameLoop.RunFor(6);
            Assert.Equal([place], World.FindAll<Camera>().Where(static camera => camera.Enabled && camera.Owner.Name == "EnvCamera").Select(static camera => camera.Owner.Scene!.Name));
        }
    }
}

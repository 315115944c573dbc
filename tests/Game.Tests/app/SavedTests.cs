namespace Game.Tests.app;

/// <summary>What players change is saved with the change, so that it is there on another day.</summary>
public class SavedTests : StartedGameTest
{
    [Theory]
    [InlineData("Squads.Turn(20100001, 10000003)", "not Squads.Goes(20100001, 10000003)", "Squads.Turn(20100001, 10000003)")]
    [InlineData("Squads.Lead(10000002)", "Squads.Chosen(20100001)[1] == 10000002", "Squads.Lead(10000001)")]
    [InlineData("Crew.Wear(10000002, 1, 11800002)", "Crew.Gear(10000002, 1) == 11800002", "Crew.Wear(10000002, 1)")]
    [InlineData("Chains.Choose(GetCA(21000001), 12300321)", "Chains.Way(GetCA(21000001)).gifts[1] == 12300321")]
    [InlineData("Wardrobe.Wear(1, true)", "Wardrobe.IsWorn(1)", "Wardrobe.Wear(1, false)")]
    [InlineData("Lamps.Choose('110', 3)", "Lamps.Glass('110') == 3", "Lamps.Choose('110', 1)")]
    [InlineData("Works.Wear(GetCA(70500026))", "Works.Worn(4) == 70500026", "Works.Wear(Works.Paints()[4][1])")]
    [InlineData("PlayerData.KeepAnswer('lamp', 2)", "PlayerData.Answer('lamp') == 2")]
    [InlineData("PlayerData.Did('Stop')", "PlayerData.ServerData.errand.num == 1")]
    [InlineData("News.Look('Crew')", "PlayerData.ServerData.looked.Crew ~= nil")]
    public void What_was_changed_is_there_on_another_day_and_so_is_the_way_back(string change, string expected, string? back = null)
    {
        Lua("PlayerData.Enter('Hazel') PlayerData.Give(11800002, 1)");
        Assert.False((bool)Lua($"return {expected}")!);
        // What is changed in one frame is saved together.
        GameLoop.RunFor(0.1f);
        foreach (var (action, isChanged) in new[] { (change, true), (back, false) })
        {
            if (action is null)
                continue;
            Lua(action);
            GameLoop.RunFor(0.1f);
            Assert.Equal(isChanged, Lua($"PlayerData.Enter('Hazel') return {expected}"));
        }
    }

    [Fact]
    public void What_a_script_adds_during_a_game_is_there_at_once() =>
        Assert.Equal(0L, Lua("PlayerData.Enter('Hazel') Saves.Keep('stars', { 'number' }) return #PlayerData.ServerData.stars"));

    [Theory]
    [InlineData("a second passes")]
    [InlineData("the player signs out")]
    [InlineData("the game closes")]
    public void What_a_script_forgot_to_save_is_saved_when(string happens)
    {
        Lua("PlayerData.Enter('Hazel')");
        GameLoop.RunFor(0.1f);
        Lua("PlayerData.ServerData.isMale = true");
        if (happens == "the game closes")
            GameLoop.ShutDown();
        else if (happens == "the player signs out")
            CBus.Instance.NewLogout();
        GameLoop.RunFor(happens == "a second passes" ? 1.1f : 0.1f);
        Assert.Contains("\"isMale\":true", File.ReadAllText(Assert.Single(Directory.GetFiles(Path.Combine(Home, "players"), "*.json"))));
        AssertNothingFailed();
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_a_failure_has_interrupted_is_not_saved(bool isSent)
    {
        Lua("PlayerData.Enter('Hazel')");
        GameLoop.RunFor(0.1f);
        // What a game server has received isn't kept here.
        if (isSent)
            LocalPlayers.Forget("Hazel");
        Lua("PlayerData.ServerData.isMale = true PlayerData.Save()");
        Log.Exception(new IOException("no coal"));
        GameLoop.RunFor(0.1f);
        GameLoop.ShutDown();
        Assert.DoesNotContain("isMale", File.ReadAllText(Assert.Single(Directory.GetFiles(Path.Combine(Home, "players"), "*.json"))));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void When_the_game_closes_a_fight_counts_if_the_last_foe_has_fallen(bool isWon)
    {
        Lua($"PlayerData.Enter('Hazel') {Experienced}Battles.Start(20100001)");
        GameLoop.RunFor(12);
        var waves = Partner.Manager<LevelManager>().currentLevel!.ca.enemyWaveList;
        waves.RemoveRange(1, waves.Count - 1);
        foreach (var foe in Partner.Manager<UnitManager>().GetUnitList((int)Enum_Unit.SelfMask.Team2).Skip(isWon ? 0 : 1))
            foe.Dead();
        GameLoop.ShutDown();
        var saved = File.ReadAllText(Assert.Single(Directory.GetFiles(Path.Combine(Home, "players"), "*.json")));
        // What the fight has given is shown on another day.
        Assert.Equal((isWon, isWon), (saved.Contains("\"20100001\":\"perfect\""), saved.Contains("\"sequel\":")));
        AssertNothingFailed();
    }

    /// <summary>Between two visits with it, an older program is started.</summary>
    [Fact]
    public void What_an_update_throws_away_is_kept_for_the_next_one()
    {
        // Another player's name begins with a version, and her own save is from before there were talks with passengers.
        Lua("PlayerData.Enter('9.0.1/Hazel') PlayerData.Enter('Hazel') PlayerData.Give(11400001, 60) gold = PlayerData.Num(11400001) PlayerData.ServerData.answers = nil");
        foreach (var version in new[] { "9.0.1", "9.0.1", Platform.Version, "9.0.1" })
        {
            GameLoop.RunFor(0.1f);
            GameSetting.Instance.version = version;
            Lua("PlayerData.Enter('Hazel') PlayerData.ServerData.items = {} PlayerData.Save()");
        }
        Assert.Equal(true, Lua("local data = PlayerData.Before('9.0.1') return data.items['11400001'] == gold and next(data.answers) == nil and PlayerData.Before('9.0.2') == nil"));
        Assert.Equal(true, Lua("PlayerData.Enter('Tam') return PlayerData.Before('9.0.1') == nil"));
    }

    [Fact]
    public void What_testers_grant_comes_once()
    {
        Lua("PlayerData.Enter('Hazel') gold = PlayerData.Num(Config().goldItemId) PlayerData.ServerData.granted = { { attrs = 'gold=500' } } PlayerData.Save()");
        for (var start = 0; start < 2; start++)
        {
            GameLoop.RunFor(0.1f);
            Assert.Equal(500, Convert.ToInt32(Lua("PlayerData.Enter('Hazel') return PlayerData.Num(Config().goldItemId) - gold")));
        }
    }

    [Theory]
    [InlineData("data.roles['10000002'].lv = 0 / 0", "'roles.10000002.lv' is NaN")]
    [InlineData("data.errand.steps = { 1, { 2, last = 3 } }", "'errand.steps.2' is a list, but also has 'last'")]
    [InlineData("data.errand.steps = { [true] = 1 }", "'errand.steps' has the key 'True'")]
    [InlineData("data.errand.steps = { ['7'] = 1, [7] = 2 }", "'errand.steps' has the key '7' twice")]
    [InlineData("data.errand.whole = data", "is nested too deeply")]
    public void What_cannot_be_saved_is_named_and_the_last_save_stays(string change, string reason)
    {
        Lua("PlayerData.Enter('Hazel')");
        GameLoop.RunFor(0.1f);
        var file = Assert.Single(Directory.GetFiles(Path.Combine(Home, "players"), "*.json"));
        var before = File.ReadAllText(file);
        Lua($"local data = PlayerData.ServerData {change} PlayerData.Save()");
        GameLoop.RunFor(0.1f);
        Assert.Contains(Logged, line => line.Contains(reason));
        Assert.Equal(before, File.ReadAllText(file));
    }
}

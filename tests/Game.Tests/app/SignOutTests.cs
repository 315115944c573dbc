using Plume;

namespace Game.Tests.app;

/// <summary>Several players use one machine, one after the other.</summary>
public class SignOutTests : StartedGameTest
{
    [Fact]
    public void Nothing_of_a_player_shows_or_counts_for_the_next()
    {
        Enter("Quill");
        // Left in the middle of a fight on the way
        Do("PlayerData.ServerData.trip = { remain = 300, met = {}, fight = { met = '1' } } PlayerData.Save()");
        Enter("Hazel");
        Do("Battles.Start(20100001)", 6);
        Lua("CS.GameSetting.Instance.processSpeed = 2 CS.CBus.Instance:GetManager('PlotManager'):SetSelection(7, 'lamp', 2) CS.CBus.Instance:GetManager('MapSessionManager'):SetGlobalFlag('lamp', 2)");
        Do("""Battles.Finish('{"isWin":true,"duration":60,"deadRoleList":[],"roleInfoList":{"10000002":{"damage":1,"getHit":1,"heal":0}}}')""");
        Assert.Equal(true, Lua("return Battles.result.isWin and Journey.news ~= nil"));
        Do("Battles.Leave()");
        Click("UI/Common/Prompt", "Group_Paper/Btn_No");
        GameLoop.RunFor(5);
        LocalAccounts.Choose("Hazel", "lamp");
        LocalAccounts.Keep("Hazel");
        Assert.Equal("Hazel", LocalAccounts.Kept);
        Do("Panels():Open('UI/Settings/Settings')");
        Click("UI/Settings/Settings", "Group_Window/Btn_Leave");
        Click("UI/Common/Prompt", "Group_Paper/Btn_Yes");
        GameLoop.RunFor(3);
        Assert.Equal(("UI/Login/Login", ""), (Panels.GetCurrentPanelURL(), LocalAccounts.Kept));
        Assert.Equal(("", -1, 0), (Lua("return PlayerData.name"), Partner.Manager<PlotManager>().selectionDictionary["lamp"], R.MapEvent.MapSessionManager.globalFlagObj!["lamp"]));

        Enter("Quill");
        Do("Travel('Main', 'Viaduct', 'Saltlamp')", 8);
        // A newcomer's lesson may point at something there.
        Assert.True(Panels.GetPanel("UI/Journey/Journey") is { Owner.Active: true });
        Assert.Equal(true, Lua("return PlayerData.ServerData.trip.fight == nil and next(PlayerData.ServerData.trip.met) == nil and not PlayerData.IsLevelFinished(20100001)"));
        Assert.DoesNotContain(World.FindAll<Label>(), static label => label.Text.Contains("Hazel"));
        AssertNothingFailed();
    }

    [Fact]
    public void Fights_keep_the_speed_that_the_player_has_chosen()
    {
        Enter("Quill");
        Do("Battles.Start(20100001)", 12);
        Click("UI/Battle/TestLevel", "Btn_Speed");
        Assert.Equal(2, GameSetting.Instance.processSpeed);
        Do("""Battles.Finish('{"isWin":false,"duration":60,"deadRoleList":[],"roleInfoList":{}}')""");
        Assert.Equal(1, GameSetting.Instance.processSpeed);
        Do("Battles.Start(20100001)", 12);
        Assert.Equal((2, "×2"), (GameSetting.Instance.processSpeed, Panels.GetPanel("UI/Battle/TestLevel")!.Owner.Find("Btn_Speed/Txt_Times")!.Get<Label>()!.Text));
        foreach (var (name, speed) in new[] { ("Hazel", 1), ("Quill", 2) })
        {
            Enter(name);
            Do("Battles.Start(20100001)", 12);
            Assert.Equal(speed, GameSetting.Instance.processSpeed);
        }
    }

    [Fact]
    public void Whoever_signs_out_on_the_way_leaves_no_train_behind()
    {
        Enter("Hazel");
        Do("Travel('Main', 'Viaduct', 'Saltlamp')", 4);
        Do("Journey.Start()", 8);
        // The next player must not see this train arrive.
        Partner.Manager<TrainManager>().ChangeBasicState(TrainState.Running, 0, 30, 160, 160);
        CBus.Instance.NewLogout();
        GameLoop.RunFor(6);
        Enter("Quill");
        Do("Travel('Main', 'Viaduct', 'Saltlamp')", 6);
        Assert.Equal("UI/MainUI/MainUI", Panels.GetCurrentPanelURL());
        Assert.False(Panels.IsTipOpened("UI/Common/Prompt"));
        Assert.False(Partner.Manager<TrainManager>().IsInTrainMap);
        Assert.NotNull(World.Get("Saltlamp"));
        Do("Journey.Start()", 8);
        Assert.True(Partner.Manager<TrainManager>().IsInTrainMap);
        AssertNothingFailed();
    }

    [Theory]
    [InlineData("Travel('Main', 'Viaduct', 'Saltlamp')", false)]
    [InlineData("Travel('Main', 'Viaduct', 'Saltlamp')", true)]
    [InlineData("Battles.Start(20100001)", false)]
    [InlineData("Battles.Start(20100001)", true)]
    [InlineData("Home.Enter()", true)]
    public void Whoever_signs_out_behind_the_loading_screen_comes_back_to_the_title(string way, bool isChanging)
    {
        Enter("Hazel");
        Lua(way);
        do
            GameLoop.RunFor(0.02);
        while (CBus.Instance.IsChangingScene != isChanging);
        CBus.Instance.NewLogout();
        GameLoop.RunFor(5);
        Assert.Equal(("Login", "UI/Login/Login", false), (World.Active.Name, Panels.GetCurrentPanelURL(), Partner.Manager<LoadingManager>().isLoading));
        Assert.Equal(false, Lua("return PlayerData.IsAboard()"));
        AssertNothingFailed();
    }

    /// <summary>The film plays on the title screen, and the train follows at its end.</summary>
    [Fact]
    public void Whoever_signs_out_during_the_departures_film_stays_at_the_title()
    {
        Lua("PlayerData.Enter('Hazel') PlayerData.ServerData.trip = { remain = 300, met = {} } Journey.Depart(function() Travel('Main', 'Viaduct', 'Saltlamp') end)");
        GameLoop.RunFor(1);
        CBus.Instance.NewLogout();
        GameLoop.RunFor(6);
        Assert.Equal(("Login", "UI/Login/Login"), (World.Active.Name, Panels.GetCurrentPanelURL()));
        AssertNothingFailed();
    }

    [Fact]
    public void A_newcomer_finds_what_he_would_find_as_the_first()
    {
        // Wren chooses her words at random.
        Lua("function math.random(low, high) return high and low or low and 1 or 0.5 end");
        string[] Look()
        {
            Lua("PlayerData.Enter('') PlayerData.SetGuide(99)");
            Do("Travel('Main', 'Viaduct', 'Saltlamp')", 4);
            return [.. World.FindAll<Label>().Where(static label => label.Owner.Active).Select(static label => label.Text).Order()];
        }
        var first = Look();
        Enter("Hazel");
        Do("Battles.Start(20100001)", 6);
        Do("""Battles.Finish('{"isWin":true,"duration":60,"deadRoleList":[],"roleInfoList":{"10000002":{"damage":1,"getHit":1,"heal":0}}}')""");
        CBus.Instance.NewLogout();
        GameLoop.RunFor(6);
        Assert.Equal(first, Look());
        AssertNothingFailed();
    }

    /// <summary>Signs in a player who has already seen the first story and the film.</summary>
    private static void Enter(string name) => Lua($"PlayerData.Enter('{name}') PlayerData.SetGuide(99) PlayerData.See('video/departure') PlayerData.Enter('{name}')");

    private static void Do(string script, float seconds = 1)
    {
        Lua(script);
        GameLoop.RunFor(seconds);
    }

    private static void Click(string panel, string button)
    {
        Panels.GetPanel(panel)!.Owner.Find(button)!.Get<UIBtn>()!.BtnClick();
        GameLoop.RunFor(1);
    }
}

namespace Game.Tests.ui;

public class LoadingScreenTests : StartedGameTest
{
    private static LoadingManager Loading => Partner.Manager<LoadingManager>();

    private static SceneObject Screen => CBus.Instance.mainGO!.Find("loadingCanvas/Loading")!;

    [Fact]
    public void It_covers_each_change_of_scene_and_opens_again_by_itself()
    {
        // The game has begun without it.
        Assert.Equal((false, null), (Loading.isLoading, CBus.Instance.mainGO!.Find("loadingCanvas/Loading")));
        foreach (var scene in new[] { "Main", "Login", "Main" })
        {
            Panels.Open("UI/Settings/Settings", isOnLoadingCanvas: true);
            Lua($"Travel('{scene}', 'Ferrow', 'Saltlamp')");
            GameLoop.RunFor(0.2);
            Assert.True(Loading.isLoading && !Loading.isLoadingInitAniFinish && OEF.Instance.isSysPause);
            Assert.NotEqual(scene, CBus.Instance.currentScene);
            // The pictures were released with their bundle after the last use.
            Assert.True(Screen.Find("Group_Window/Group_Picture/Group_Scene/Img_Tunnel")!.Get<Image>()!.Sprite is { IsUsable: true });
            GameLoop.RunFor(2);
            Assert.Equal((scene, false, false, false), (CBus.Instance.currentScene, Loading.isLoading, Screen.Active, OEF.Instance.isSysPause));
            // Other panels on its canvas end with their scene.
            Assert.Null(CBus.Instance.mainGO!.Find("loadingCanvas/Settings"));
        }
        AssertNothingFailed();
    }

    [Theory]
    [InlineData("盐灯港", true)]
    [InlineData("深谷", false)]
    public void It_shows_the_land_where_the_train_is_and_at_Deepcut_the_tunnel(string station, bool isLand)
    {
        Lua($"PlayerData.Enter('') PlayerData.ServerData.station = FindRecord('HomeStationFactory', '{station}') Home.Enter()");
        GameLoop.RunFor(0.2);
        Assert.Equal((isLand, !isLand), (Screen.Find("Group_Window/Group_Picture/Group_Land")!.Active, Screen.Find("Group_Window/Group_Picture/Group_Scene")!.Active));
        GameLoop.RunFor(8);
        // Its pictures are unloaded in the meantime.
        Partner.Manager<ResManager>().resloader!.GCImmediate();
        Lua("Home.Leave()");
        GameLoop.RunFor(0.2);
        Assert.All(Screen.GetAllBelow<Image>(), static picture => Assert.True(picture.Sprite is null or { IsUsable: true }, picture.Owner.Name));
        GameLoop.RunFor(4);
        AssertNothingFailed();
    }

    [Fact]
    public void One_that_still_closes_leaves_the_next_alone()
    {
        Loading.OpenLoading();
        GameLoop.RunFor(2);
        var ends = 0;
        Loading.CloseLoading(() => ends++);
        Loading.OpenLoading("UI/Loading/Dark");
        GameLoop.RunFor(2);
        Assert.Equal(1, ends);
        Assert.Equal((true, true, false), (Loading.isLoading, CBus.Instance.mainGO!.Find("loadingCanvas/Dark")!.Active, Screen.Active));
        // Nor does a missing one spoil the open one.
        Loading.SetLoadingPercent(0.5f);
        Loading.OpenLoading("UI/Loading/Missing");
        Assert.Equal(0.5f, Loading.loadingPercent);
        Loading.CloseLoading(() => Lua("Travel('Main', 'Ferrow', 'Saltlamp')"));
        for (var frame = 0; frame < 180 && Loading.isLoading; frame++)
        {
            Assert.True(Screen.Find("Group_Window/Group_Picture/Group_Scene/Img_Tunnel")!.Get<Image>()!.Sprite is { IsUsable: true });
            GameLoop.RunFor(Clock.Step);
        }
        Assert.Equal(("Main", false), (CBus.Instance.currentScene, Loading.isLoading));
    }

    [Fact]
    public void It_closes_again_if_what_was_to_happen_behind_it_fails()
    {
        Lua("Travel('Main', 'Ferrow', 'Saltlamp', function() error 'lost' end)");
        GameLoop.RunFor(3);
        Assert.Equal((false, false), (Loading.isLoading, OEF.Instance.isSysPause));
    }

    [Fact]
    public void It_closes_over_a_scene_that_stops_the_clock()
    {
        Loading.OpenLoading();
        GameLoop.RunFor(2);
        Loading.CloseLoading();
        Clock.Scale = 0;
        GameLoop.RunFor(2);
        Assert.False(Screen.Active);
    }

    [Theory]
    [InlineData("AddScene('Nowhere', true)", "Battle")]
    [InlineData("ChangeScene('Main')", "Main")]
    public void It_waits_for_nothing_that_never_comes(string act, string end)
    {
        BeginFight();
        for (var frame = 0; frame < 300 && World.FindFirst<BattleMain>() is null; frame++)
            GameLoop.RunFor(Clock.Step);
        // The fight is still loading what it needs.
        Lua("CS.CBus.Instance:" + act);
        GameLoop.RunFor(4);
        Assert.Equal((true, false), (World.Get(end) is not null, Loading.isLoading));
    }

    [Fact]
    public void Without_its_template_the_way_goes_on()
    {
        var isThere = false;
        Loading.OpenLoading("UI/Loading/Missing", "", () => isThere = true);
        Assert.True(isThere && !Loading.isLoading && !OEF.Instance.isSysPause);
        Assert.Contains(Logged, line => line.Contains("UI/Loading/Missing"));
    }
}

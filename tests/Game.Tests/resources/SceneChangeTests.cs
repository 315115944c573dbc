namespace Game.Tests.resources;

public class SceneChangeTests : StartedGameTest
{
    [Fact]
    public void A_change_goes_through_the_empty_scene_and_tells_how_far_it_is()
    {
        foreach (var (from, to) in new[] { ("Login", "Main"), ("Main", "Login") })
        {
            var events = new List<string>();
            // A scene may load others with it.
            void Note(string what, Scene scene)
            {
                if (scene.Name == from || scene.Name == to || scene.Name == "Empty")
                    events.Add(what + scene.Name);
            }
            void Come(Scene scene, bool additive) => Note("+", scene);
            void Go(Scene scene) => Note("-", scene);
            World.Loaded += Come;
            World.Unloaded += Go;
            var loading = Partner.Manager<LoadingManager>();
            loading.loadingPercent = 0;
            CBus.Instance.ChangeScene(to, afterSceneLoaded: (scene, _) => events.Add("after " + scene.Name));
            var progress = new List<float>();
            for (var frame = 0; frame < 60; frame++)
            {
                GameLoop.RunFor(Clock.Step);
                progress.Add(loading.loadingPercent);
            }
            World.Loaded -= Come;
            World.Unloaded -= Go;
            // The old scene may go a little earlier, when it isn't the active one.
            Assert.Equal(["+Empty", "-" + from], events[..2].Order(StringComparer.Ordinal));
            Assert.Equal(["after " + to, "+" + to, "-Empty"], events[2..]);
            Assert.Equal(progress.Order(), progress);
            Assert.True(progress.Distinct().Count() > 2);
            Assert.Equal(1, progress[^1]);
            Assert.Null(Bundle.Get($"scenes/{from.ToLowerInvariant()}.scene.asset"));
            Assert.NotNull(Bundle.Get($"scenes/{to.ToLowerInvariant()}.scene.asset"));
        }
        AssertNothingFailed();
    }

    [Theory]
    [InlineData("Home.Enter() Arena.Enter()", "Home")]
    [InlineData("Arena.Enter() Home.Enter()", "endless")]
    [InlineData("Arena.Enter() Arena.Enter()", "endless")]
    [InlineData("CS.CBus.Instance:ChangeScene('Home') CS.CBus.Instance:ChangeScene('endless') CS.CBus.Instance:NewLogout()", "Login")]
    [InlineData("CS.CBus.Instance:ChangeScene('Home') CS.CBus.Instance:ChangeScene('endless') CS.CBus.Instance:ChangeScene('Home')", "Home")]
    public void Two_ways_at_once_are_gone_one_at_a_time(string ways, string end)
    {
        Lua("PlayerData.Enter('Hazel') PlayerData.SetGuide(99)");
        for (var round = 0; round < 2; round++)
        {
            CBus.Instance.ChangeScene("Main");
            GameLoop.RunFor(3);
            Lua(ways);
            GameLoop.RunFor(6);
            Assert.Equal((true, false), (World.Get(end) is not null, Partner.Manager<LoadingManager>().isLoading));
        }
        AssertNothingFailed();
    }

    [Fact]
    public void Whoever_travels_on_as_a_scene_arrives_gets_there()
    {
        Lua("PlayerData.Enter('Hazel') PlayerData.SetGuide(99)");
        CBus.Instance.ChangeScene("endless");
        while (CBus.Instance.IsBetweenScenes)
            GameLoop.RunFor(Clock.Step);
        Lua("Travel('Main', 'Wood', 'Saltlamp')");
        GameLoop.RunFor(6);
        Assert.Equal((true, false), (World.Get("Main") is not null, Partner.Manager<LoadingManager>().isLoading));
        AssertNothingFailed();
    }

    [Theory]
    [InlineData(true, "endless")]
    [InlineData(false, "Main")]
    public void Whoever_leaves_the_wood_chooses_once(bool isAgain, string end)
    {
        Lua("PlayerData.Enter('Hazel') PlayerData.SetGuide(99)");
        CBus.Instance.ChangeScene("endless");
        GameLoop.RunFor(3);
        Adv.GameManager.Inst!.c_player!.levelManager!.randomSkill!.SetActive(false);
        var (game, level) = (Adv.GameManager.Inst!, Adv.GameManager.Inst!.c_player!.levelManager!);
        (isAgain ? game.ChangeScene : (Action)level.GoMain)();
        (isAgain ? level.GoMain : (Action)game.ChangeScene)();
        GameLoop.RunFor(6);
        Assert.Equal((true, false), (World.Get(end) is not null, Partner.Manager<LoadingManager>().isLoading));
        AssertNothingFailed();
    }

    [Fact]
    public void After_a_scene_that_does_not_exist_comes_another_one_or_the_error_scene()
    {
        CBus.Instance.ChangeScene("Mian");
        CBus.Instance.ChangeScene("Main");
        GameLoop.RunFor(3);
        Assert.NotNull(World.Get("Main"));
        AssertNothingThrown();
        Partner.Manager<LoadingManager>().OpenLoading();
        CBus.Instance.ChangeScene("Hoem");
        GameLoop.RunFor(3);
        Assert.NotNull(World.Get("Error"));
        Assert.Contains("Hoem", CBus.Instance.errorMsg);
    }

    private void AssertNothingThrown() => Assert.DoesNotContain(Logged, static line => line.StartsWith("Exception"));

    [Fact]
    public void Each_scene_has_its_own_light()
    {
        CBus.Instance.ChangeScene("Main");
        GameLoop.RunFor(1);
        Assert.Equal((AmbientSource.ThreeColors, 0.8118f), (RenderSettings.Ambient, RenderSettings.EquatorColor.g));
    }
}

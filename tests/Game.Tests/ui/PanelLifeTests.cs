using Plume;
using Stages;

namespace Game.Tests.ui;

/// <summary>Panels from their templates, from the first opening until they are released.</summary>
public class PanelLifeTests : ScriptedPanelTest
{
    private const string Life = """
        for _, word in ipairs { "awake", "start", "enable", "disenable", "ondestroy" } do
          Behaviour[word] = function() Tell(word) end
        end
        function Behaviour.deserialize(text) Tell("opened", text or "") end
        function Behaviour.serialize() return "as it was" end
        """;

    private static UIManager Panels => (UIManager)CBus.Instance.GetManager("UIManager")!;

    private string Add(string name, string parts = "", string script = "")
    {
        Board.AddPanel(name, parts, script);
        return $"UI/{name}/{name}";
    }

    [Fact]
    public void A_panel_hears_of_its_life_in_order_and_comes_back_as_it_was()
    {
        var (first, second) = (Add("First", script: Life), Add("Second"));
        Panels.Open(first, "new");
        Frames(2);
        Assert.Equal("awake, enable, opened new, start", Told());
        Panels.Open(second);
        Assert.Equal("ondestroy", Told());
        GameLoop.RunFor(1);
        Assert.Equal(("disenable", false), (Told(), Panels.GetPanel(first)!.IsActive));
        Panels.ClosePanel();
        Assert.Equal("enable, opened as it was", Told());
    }

    [Fact]
    public void A_panel_that_opens_again_while_it_fades_stays()
    {
        var (first, second) = (Add("First", "<Object name='Img_Lamp'><Image /><UIImg resPath='icons/lamp' /></Object>"), Add("Second"));
        Panels.Open(first);
        Panels.Open(second);
        GameLoop.RunFor(0.1);
        Panels.ClosePanel();
        GameLoop.RunFor(2);
        var panel = Panels.GetPanel(first)!;
        Assert.Equal((true, 1f), (panel.IsActive, panel.Owner.Get<CanvasGroup>()!.Alpha));
        Assert.NotNull(panel.Owner.GetBelow<Image>()!.Sprite);
    }

    [Fact]
    public void What_a_template_brings_along_is_there_at_each_opening()
    {
        PanelBoard.AddAnimation("UI/Sign/Moves", """{ "states": { "drop": { "length": 1, "tracks": { "": { "position": [[0, "0 100 0", "line"], [1, 0]] } } } } }""");
        var panel = Open("Sign", """
            <Object name="Plate"><Animator source="UI/Sign/Moves" /></Object>
            <Object name="Group_Lamp"><UIGroup /><Animator source="UI/Sign/Moves" /></Object>
            <Object name="Img_Icon"><Image sprite="icons/lamp" /><UIImg /></Object>
            <Object name="Skel_Hand"><SkeletonGraphic data="skeletons/pointer" startAnimation="Click02_1" /><UISkel /></Object>
            <Object name="Video_Film"><RawImage texture="scene/glow" /><VideoPlayer /><UIVideo /></Object>
            <Object name="Steam"><ParticleSystem head="1" /></Object>
            """);
        for (var times = 0; times < 2; times++)
        {
            panel.SetActive(true);
            panel.Deserialize("");
            Frames(30);
            Assert.Equal([50, 50], panel.Owner.Children.Take(2).Select(static thing => MathF.Round(thing.LocalPosition.y)));
            Assert.Equal(("lamp", "pointer", "glow"),
                (panel.Owner.GetBelow<Image>()!.Sprite?.Name, panel.Owner.GetBelow<SkeletonGraphic>()!.Data?.Name, panel.Owner.GetBelow<RawImage>()!.Texture?.Name));
            Assert.True(panel.Owner.GetBelow<ParticleSystem>()!.IsPlaying);
            Frames(60);
            panel.Close(true);
        }
    }

    [Fact]
    public void A_panel_that_closes_at_once_is_never_seen()
    {
        var (first, second) = (Add("First"), Add("Second"));
        Panels.Open(first);
        Panels.Open(second);
        Panels.ClosePanel();
        Frames(10);
        Assert.Equal(0, Panels.GetPanel(second)!.Owner.Get<CanvasGroup>()!.Alpha);
    }

    [Theory]
    [InlineData(3)]
    [InlineData(-1)]
    public void A_panel_apart_has_its_template_each_time(int capacity)
    {
        GameSetting.Instance.WIP_PANEL_POOL_CAP = capacity;
        var (path, bundles) = (Add("Apart"), (ResLoaderBundle)Board.Resources.resloader!);
        for (var round = 0; round < 2; round++)
        {
            Panels.OpenSpecialUI(path);
            Assert.NotNull(bundles.FindBundle(path, ResManager.ResType.Template));
            Panels.CloseSpecialUI(path);
            GameLoop.RunFor(1);
            bundles.GCImmediate();
        }
    }

    [Theory]
    [InlineData(0.1)]
    [InlineData(2)]
    public void A_panel_that_closes_itself_gives_the_screen_back_to_the_one_before(double seconds)
    {
        var (first, second) = (Add("First", "<Object name='Img_Lamp'><Image /><UIImg resPath='icons/lamp' /></Object>", Life), Add("Second"));
        Panels.Open(first, "new");
        GameLoop.RunFor(1);
        Panels.Open(second);
        GameLoop.RunFor(seconds);
        Told();
        Panels.GetPanel(second)!.CloseUI();
        GameLoop.RunFor(2);
        var panel = Panels.GetPanel(first)!;
        Assert.Equal((true, 1f), (panel.IsActive, panel.Owner.Get<CanvasGroup>()!.Alpha));
        Assert.NotNull(panel.Owner.GetBelow<Image>()!.Sprite);
        Assert.DoesNotContain("opened", Told());
    }

    [Fact]
    public void A_panel_that_left_the_cache_also_comes_back_as_it_was()
    {
        GameSetting.Instance.WIP_PANEL_POOL_CAP = 0;
        var (first, second) = (Add("First", script: Life), Add("Second"));
        Panels.Open(first, "new");
        Panels.Open(second);
        GameLoop.RunFor(1);
        Told();
        Panels.GetPanel(second)!.CloseUI();
        Assert.Contains("opened as it was", Told());
    }

    [Fact]
    public void A_panel_made_anew_begins_with_what_it_kept_or_else_as_it_did()
    {
        Panels.Open(Add("First", script: Life), "new");
        Panels.Open(Add("Second", script: "function Behaviour.deserialize(text) Tell('second', text) end"), "lamp");
        Told();
        Panels.OpenAnew();
        Assert.EndsWith("second lamp", Told());
        Panels.ClosePanel();
        Assert.Contains("opened as it was", Told());
    }

    [Fact]
    public void Closed_panels_wait_for_a_while_and_then_go_with_their_templates()
    {
        GameSetting.Instance.WIP_PANEL_POOL_CAP = 2;
        var paths = new[] { "A", "B", "C", "D" }.Select(name => Add(name)).ToArray();
        foreach (var path in paths)
            Panels.Open(path);
        GameLoop.RunFor(1);
        Assert.Equal([false, true, true, true], paths.Select(path => Alive(Panels.GetPanel(path))));
        Board.Resources.resloader!.GCImmediate();
        var bundles = (ResLoaderBundle)Board.Resources.resloader;
        Assert.Equal([false, true, true, true], paths.Select(path => bundles.FindBundle(path, ResManager.ResType.Template) is not null));
        Panels.FlushDispose();
        Assert.Equal([false, false, false, true], paths.Select(path => Alive(Panels.GetPanel(path))));
        Panels.GoBack();
        Assert.Equal(paths[2], Panels.GetCurrentPanelURL());
    }

    [Fact]
    public void Going_back_closes_what_belongs_to_a_panel()
    {
        var (main, sheet, child) = (Add("Main"), Add("Sheet"), Add("Child"));
        Panels.HomePage = main;
        Panels.GoHome();
        Panels.Open(sheet);
        Panels.InstantiateNewUI(child, false)!.isChild = true;
        Panels.GetPanel(sheet)!.RegChildPanel(child);
        Panels.Open(child);
        Assert.Equal((sheet, true), (Panels.GetCurrentPanelURL(), Panels.IsPanelOpened(child)));
        Panels.GoBack();
        Assert.Equal((main, false), (Panels.GetCurrentPanelURL(), Panels.IsPanelOpened(child)));
        Panels.GoBack(steps: 7);
        Assert.Equal(main, Panels.GetCurrentPanelURL());
    }

    [Fact]
    public void Without_any_panel_the_way_leads_home()
    {
        GameSetting.Instance.isCheckUIOpen = true;
        var home = Add("Home");
        Panels.InitParams();
        Panels.HomePage = home;
        for (var step = 0; step < 600; step++)
            OEF.Instance.Update();
        Assert.Null(Panels.GetPanel(home));
        OEF.Instance.Update();
        Assert.Equal(home, Panels.GetCurrentPanelURL());
    }
}

using Engine.Tests.Objects;

namespace Engine.Tests.Runtime;

public class SceneTests : EngineTest
{
    private readonly List<string> _heard = Witness.Heard;

    public SceneTests()
    {
        _heard.Clear();
        foreach (var name in new[] { "Old", "New" })
            World.Register(new(name, () => new SceneObject(name + " root").Add<Witness>()));
        World.Loaded += (scene, added) => _heard.Add($"{scene.Name} {(added ? "added" : "loaded")}");
        World.ActiveChanged += (_, scene) => _heard.Add($"{scene.Name} active");
        World.Unloaded += scene => _heard.Add($"{scene.Name} unloaded");
    }

    [Fact]
    public void A_single_load_replaces_everything_but_persistent_objects_in_a_fixed_order()
    {
        var kept = new SceneObject("kept");
        kept.KeepOverScenes();
        World.Load("Old");
        GameLoop.Frame(0);
        GameLoop.Frame(0);
        _heard.Clear();
        World.Load("New");
        Assert.Empty(_heard);
        GameLoop.Frame(0);
        GameLoop.Frame(0);
        Assert.Equal(
            "Old root frame, Old root disabled, Old root destroyed, New root created, New root enabled, New loaded, New active, Old unloaded, New root started, New root frame",
            Witness.Take());
        Assert.True(Alive(kept));
    }

    [Fact]
    public void An_added_scene_stands_at_once_and_goes_alone()
    {
        World.Load("Old");
        GameLoop.Frame(0);
        GameLoop.Frame(0);
        _heard.Clear();
        var added = World.Load("New", additive: true)!;
        Assert.Equal("New root created, New root enabled", Witness.Take());
        GameLoop.Frame(0);
        Assert.Equal("New added, New root started, Old root frame, New root frame", Witness.Take());
        World.Unload(added);
        Assert.Null(World.Find("New root"));
        GameLoop.Frame(0);
        Assert.NotNull(World.Find("Old root"));
        Assert.Null(World.Find("New root"));
    }

    [Fact]
    public void A_load_in_steps_waits_at_nine_tenths_until_it_may_go_on()
    {
        var load = World.LoadInSteps("New")!;
        load.MayActivate = false;
        for (var frame = 0; frame < 5; frame++)
            GameLoop.Frame(0);
        Assert.Equal((0.9f, false), (load.Progress, load.IsDone));
        load.MayActivate = true;
        GameLoop.Frame(0);
        Assert.Equal((1f, true), (load.Progress, load.IsDone));
        Assert.Equal("New", World.Active.Name);
    }

    [Fact]
    public void A_failing_listener_keeps_the_news_from_nobody()
    {
        World.Loaded += (_, _) => throw new InvalidOperationException("deaf");
        World.Loaded += (scene, _) => _heard.Add($"{scene.Name} heard of");
        World.Load("Old");
        GameLoop.Frame(0);
        Assert.Contains("Old heard of", _heard);
        Assert.Equal(["Exception: InvalidOperationException: deaf"], Logged);
    }

    [Fact]
    public void An_unknown_scene_is_named_in_the_log()
    {
        Assert.Null(World.Load("Nowhere"));
        Assert.Equal(["Error: There is no scene 'Nowhere'."], Logged);
    }
}

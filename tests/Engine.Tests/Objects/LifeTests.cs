namespace Engine.Tests.Objects;

public class LifeTests : EngineTest
{
    public LifeTests() => Witness.Heard.Clear();

    [Fact]
    public void A_component_lives_through_its_callbacks_in_order()
    {
        var thing = new SceneObject("a");
        thing.Add<Witness>();
        Assert.Equal("a created, a enabled", Witness.Take());
        GameLoop.Frame(Clock.Step);
        Assert.Equal("a started, a step, a frame", Witness.Take());
        thing.SetActive(false);
        Assert.Equal("a disabled", Witness.Take());
        GameLoop.Frame(Clock.Step);
        thing.SetActive(true);
        GameLoop.Frame(Clock.Step);
        Assert.Equal("a enabled, a step, a frame", Witness.Take());
        thing.Destroy();
        Assert.True(Alive(thing));
        GameLoop.Frame(Clock.Step);
        Assert.Equal("a step, a frame, a disabled, a destroyed", Witness.Take());
        Assert.False(Alive(thing));
    }

    [Fact]
    public void A_component_on_an_inactive_object_is_created_when_the_object_wakes()
    {
        var parent = new SceneObject("parent");
        var child = new SceneObject("child", parent);
        parent.SetActive(false);
        child.Add<Witness>();
        Assert.Equal("", Witness.Take());
        parent.SetActive(true);
        Assert.Equal("child created, child enabled", Witness.Take());
    }

    private sealed class Tenant : Component
    {
        public Witness? Found;

        protected internal override void OnCreated()
        {
            Found = Owner.GetBelow<Witness>();
            Owner.Child(0)!.Add<Witness>();
            Owner.Child(1)!.SetActive(false);
        }
    }

    [Fact]
    public void Who_is_created_finds_the_active_tree_below_and_what_it_adds_there_wakes_at_once()
    {
        var house = new SceneObject("house");
        house.SetActive(false);
        new SceneObject("lamp", house);
        new SceneObject("stove", house).Add<Witness>();
        var tenant = house.Add<Tenant>();
        house.SetActive(true);
        Assert.Equal("stove", tenant.Found?.Name);
        Assert.Equal("lamp created, lamp enabled", Witness.Take());
    }

    [Fact]
    public void Callbacks_run_in_order_of_creation_also_after_removals_and_late_returns()
    {
        var things = new[] { "a", "b", "c", "d" }.Select(name => new SceneObject(name)).ToArray();
        foreach (var thing in things)
            thing.Add<Witness>();
        GameLoop.Frame(0);
        things[0].SetActive(false);
        things[1].DestroyNow();
        GameLoop.Frame(0);
        things[0].SetActive(true);
        Witness.Take();
        GameLoop.Frame(0);
        Assert.Equal("a frame, c frame, d frame", Witness.Take());
    }

    [Fact]
    public void One_failing_callback_is_logged_and_the_others_run()
    {
        new SceneObject("a").Add<Witness>().FailsIn = "frame";
        new SceneObject("b").Add<Witness>();
        GameLoop.Frame(0);
        Assert.EndsWith("a frame, b frame", Witness.Take());
        Assert.Equal(["Exception: InvalidOperationException: a fails"], Logged);
    }

    [Fact]
    public void A_destroyed_child_leaves_its_parent_at_once_and_takes_its_own_children_along()
    {
        var parent = new SceneObject("parent");
        var child = new SceneObject("child", parent);
        var grandchild = new SceneObject("grandchild", child);
        child.Destroy();
        Assert.Empty(parent.Children);
        GameLoop.Frame(0);
        Assert.False(Alive(grandchild));
        Assert.True(Alive(parent));
    }

    [Fact]
    public void What_was_to_go_with_the_frame_goes_with_its_scene()
    {
        var lamp = new SceneObject("lamp", new SceneObject("post"));
        lamp.Add<Light>();
        lamp.Add<Witness>();
        lamp.Destroy();
        Witness.Take();
        GameLoop.ShutDown();
        Assert.Equal("lamp disabled, lamp destroyed", Witness.Take());
        Assert.Empty(Light.All);
    }

    [Fact]
    public void All_hear_of_the_end_before_anything_is_destroyed()
    {
        new SceneObject("a").Add<Witness>();
        new SceneObject("b").Add<Witness>();
        Witness.Take();
        GameLoop.Pause(true);
        GameLoop.Pause(false);
        GameLoop.LoseFocus();
        Assert.Equal("a paused, b paused, a back, b back, a left alone, b left alone", Witness.Take());
        GameLoop.ShutDown();
        Assert.StartsWith("a quitting, b quitting, b disabled, b destroyed", Witness.Take());
    }

    [Fact]
    public void Look_ups_find_active_objects_by_name_and_path_and_inactive_children_by_relative_path()
    {
        var canvas = new SceneObject("Canvas");
        var panel = new SceneObject("Panel", canvas);
        var title = new SceneObject("Title", panel);
        Assert.Same(title, World.Find("Canvas/Panel/Title"));
        Assert.Same(title, World.Find("Title"));
        panel.SetActive(false);
        Assert.Null(World.Find("Canvas/Panel/Title"));
        Assert.Same(title, canvas.Find("Panel/Title"));
        Assert.Null(canvas.Find("Panel/Nothing"));
    }
}

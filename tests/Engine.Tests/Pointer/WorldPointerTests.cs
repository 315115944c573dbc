namespace Engine.Tests.Pointer;

public sealed class WorldPointerTests : EngineTest
{
    private readonly Camera _camera;

    public WorldPointerTests() => _camera = new SceneObject("Camera") { Position = new(0, 0, -10) }.Add<Camera>();

    private static readonly Vector2 Middle = new(Screen.DesignWidth / 2f, Screen.DesignHeight / 2f);

    private static SceneObject Box(string name, Vector3 position, Vector3 angles = default)
    {
        var box = new SceneObject(name) { Position = position, EulerAngles = angles };
        box.Add<HitBox>().Size = Vector3.One;
        return box;
    }

    private static SceneObject Picture(string name, int order)
    {
        var picture = new SceneObject(name, null).Add<SpriteRenderer>();
        picture.Sprite = new(new(100, 100, new byte[40000]));
        picture.SortingOrder = order;
        picture.Owner.Add<HitBox>();
        return picture.Owner;
    }

    private static string Found(Vector2 place)
    {
        var hits = new List<PointerHit>();
        PointerEvents.FindAll(place, hits);
        return string.Join(" ", hits.Select(hit => hit.Thing.Name));
    }

    [Fact]
    public void The_nearest_box_hides_those_behind_it()
    {
        Box("far", new(0, 0, 5));
        Box("near", new(0, 0, 1), new(0, 45, 0));
        Box("beside", new(3, 0, 0));
        Box("behind the camera", new(0, 0, -12));
        Assert.Equal("near far", Found(Middle));
        _camera.LayerMask = 0;
        Assert.Equal("", Found(Middle));
    }

    [Fact]
    public void Of_pictures_in_one_plane_the_last_drawn_is_met_and_only_where_it_is()
    {
        var front = Picture("front", 2);
        Picture("back", 1);
        Assert.Equal("front back", Found(Middle));
        front.LocalScale = new(0.2f, -0.2f, 1);
        front.Position = new(0.3f, 0, 0);
        Assert.Equal("back", Found(Middle));
        Assert.Equal("front back", Found((Vector2)_camera.WorldToScreen(front.Position)));
    }

    [Fact]
    public void Events_reach_the_world_where_no_canvas_hides_it()
    {
        var told = new List<string>();
        var trigger = Box("thing", Vector3.Zero).Add<PointerTrigger>();
        trigger.Add(PointerKind.Click, pointer => told.Add($"{pointer.Camera == _camera} {MathF.Round(pointer.HitPoint.z, 2)}"));
        Hand.Click(Middle.x, Middle.y);
        Assert.Equal(["True -0.5"], told);
        Assert.False(PointerEvents.IsOverCanvas);
        var canvas = new SceneObject("Canvas");
        canvas.Add<Engine.Canvas>();
        new SceneObject("Cover", canvas).Add<Image>();
        Hand.Click(Middle.x, Middle.y);
        Assert.Single(told);
        Assert.Equal("Cover thing", Found(Middle));
    }
}

namespace Engine.Tests.Canvas;

/// <summary>Pictures are told apart by their textures' names, in the order in which they are drawn.</summary>
public sealed class CanvasOrderTests : EngineTest
{
    private readonly Camera _camera;

    public CanvasOrderTests() => _camera = new SceneObject("Camera") { Position = new(0, 0, -10) }.Add<Camera>();

    private static Sprite Sprite(string name) => new(new(1, 1, [255, 255, 255, 255], name));

    private static Engine.Canvas Canvas(CanvasPlace place, Camera? camera = null)
    {
        var canvas = new SceneObject("Canvas").Add<Engine.Canvas>();
        (canvas.Place, canvas.Camera) = (place, camera);
        return canvas;
    }

    private static void Image(string name, SceneObject parent) => new SceneObject(name, parent).Add<Image>().Sprite = Sprite(name);

    private static SpriteRenderer Picture(string name, SceneObject? parent, int order = 0)
    {
        var picture = new SceneObject(name, parent).Add<SpriteRenderer>();
        (picture.Sprite, picture.SortingOrder) = (Sprite(name), order);
        return picture;
    }

    private static string Names(DrawList list) => string.Join(" ", list.Commands.ToArray().Select(command => command.Texture?.Name));

    [Fact]
    public void What_hangs_on_a_canvas_is_drawn_with_it_and_not_by_other_cameras()
    {
        var canvas = Canvas(CanvasPlace.Camera, _camera);
        canvas.SortingOrder = 10;
        Image("back", canvas.Owner);
        Picture("between", canvas.Owner);
        Picture("behind all", canvas.Owner, 5);
        Picture("before all", canvas.Owner, 15);
        Image("front", canvas.Owner);
        Picture("world", null, 100);
        CanvasTree.Paint();
        Assert.Equal("behind all back between front before all", Names(CanvasLayer.All.Single().List));
        Assert.Equal("world", Names(_camera.Gather().Flat));
    }

    [Fact]
    public void A_canvas_in_the_world_is_sorted_with_the_pictures_there()
    {
        var canvas = Canvas(CanvasPlace.World);
        canvas.SortingOrder = 2;
        Image("plate", canvas.Owner);
        Picture("last", null, 3);
        Picture("first", null, 1);
        CanvasTree.Paint();
        Assert.Empty(CanvasLayer.All);
        Assert.Equal("first plate last", Names(_camera.Gather().Flat));
    }
}

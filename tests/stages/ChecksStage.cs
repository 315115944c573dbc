using Matrix4x4 = System.Numerics.Matrix4x4;

namespace Stages;

/// <summary>A board of fields, each of which shows by its colour that one thing about drawing or input works.</summary>
public sealed class ChecksStage : Stage
{
    private static readonly Texture White = new(1, 1, [255, 255, 255, 255], "White") { IsNearest = true, KeepsPixels = true };

    private readonly DrawList _canvas = new();
    private SpriteRenderer _pressed = null!;
    private SpriteRenderer _typed = null!;

    protected override void OnCreated()
    {
        var camera = AddFlatCamera();
        camera.Background = Color.Black;
        camera.LayerMask = ~Layers.Mask("Water");
        AddColors();
        AddOrders();
        AddWhatIsAbsent();
        AddShapes();
        AddEffect(5, 1, Color.Black, "Invert");
        AddTexts();
        AddCanvases();
        AddMixtures();
        AddEffect(7, 2, Green, "NoSuchShader");
        AddSky();
        _pressed = AddField(6, 1, Color.White);
        _typed = AddField(7, 1, Color.White);
        var mask = new DrawMask(Matrix4x4.Identity, new(0, 0, 120, 1080), default, new(Matrix4x4.Identity, new(0, 0, 1920, 135), default, null));
        _canvas.Use(null, mask: mask);
        var corners = _canvas.AddQuad();
        corners[0] = new(default, 0, 0, 0xffffffff);
        corners[1] = new(new(0, 270, 0), 0, 0, 0xffffffff);
        corners[2] = new(new(240, 270, 0), 0, 0, 0xffffffff);
        corners[3] = new(new(240, 0, 0), 0, 0, 0xffffffff);
        CanvasLayer.All.Add(new(_canvas, CanvasLayer.FromPixels(Screen.DesignWidth, Screen.DesignHeight)));
    }

    protected override void OnDestroyed() => CanvasLayer.All.RemoveAll(layer => layer.List == _canvas);

    protected override void OnFixedStep()
    {
        var place = Camera.Main!.ScreenToWorld(Input.Pointer) - _pressed.Owner.Position;
        if (Input.ButtonPressed() && MathF.Abs(place.x) < 0.1f && MathF.Abs(place.y) < 0.1f)
            _pressed.Color = new(0, 1, 0);
    }

    protected override void OnFrame()
    {
        if (Input.Text == "你好" && Input.KeyPressed(Key.Escape))
            _typed.Color = new(0, 1, 0);
        if (Input.KeyPressed(Key.Space))
            Screen.SetResolution(320, 180, false);
    }

    private static void AddColors()
    {
        AddField(0, 0, new(1, 0, 0));
        AddField(1, 0, new(1, 0, 0)).Values.Set("_Is_Gray", 1);
        AddField(2, 0, new(1, 0, 0)).Values.Set("_FillColor", new Color(0, 0, 1, 1));
        AddField(3, 0, Color.White).Values.Set("_Alpha", 0.5f);
        AddField(4, 0, new(1, 0, 0));
        AddField(4, 0, new(0, 1, 0)).Material = new("") { IsAdditive = true };
    }

    private static void AddOrders()
    {
        AddField(5, 0, new(0, 1, 0)).SortingOrder = 1;
        AddField(5, 0, new(1, 0, 0));
        var group = new SceneObject("Group");
        group.Add<SortingGroup>().SortingOrder = 5;
        AddField(6, 0, new(0, 1, 0)).Owner.SetParent(group);
        AddField(6, 0, new(1, 0, 0)).SortingOrder = 3;
    }

    private static void AddWhatIsAbsent()
    {
        AddField(7, 0, Color.White).IsHidden = true;
        AddField(0, 1, Color.White).Owner.Layer = Layers.Number("Water");
        var gone = new Texture(1, 1, [255, 255, 255, 255]);
        AddField(1, 1, Color.White).Sprite = new(gone);
        gone.Unload();
    }

    private static void AddShapes()
    {
        var mirrored = AddField(2, 1, Color.White);
        mirrored.Sprite = new(new(2, 1, [255, 0, 0, 255, 0, 255, 0, 255]) { IsNearest = true });
        mirrored.Size = new(2.4f, 2.4f);
        mirrored.Owner.LocalScale = new(-1, 1, 1);
        // A red border around green that must not grow with the panel.
        var pixels = new byte[5 * 5 * 4];
        for (var pixel = 0; pixel < 25; pixel++)
            (pixels[pixel * 4 + (pixel is 12 ? 1 : 0)], pixels[pixel * 4 + 3]) = (255, 255);
        var panel = AddField(3, 1, Color.White);
        panel.Sprite = new(new(5, 5, pixels) { IsNearest = true }, border: new(2, 2, 2, 2));
        panel.IsSliced = true;
        panel.Size = new(2, 2);
        AddBox(4, 1, -1, new(0, 1, 0));
        AddBox(4, 1, 3, new(1, 0, 0));
    }

    private static void AddBox(int column, int row, float depth, Color color)
    {
        var box = new SceneObject("Box") { Position = PlaceOf(column, row) + new Vector3(0, 0, depth) }.Add<MeshRenderer>();
        box.Mesh = MeshShapes.Box();
        box.Values.Set("_Color", color);
        RenderSettings.Ambient = AmbientSource.Flat;
        RenderSettings.SkyColor = Color.White;
    }

    // Its own camera looks at a field far away and shows it through an effect.
    private static void AddEffect(int column, int row, Color color, string shader)
    {
        var place = new Vector3(500 + column * 10, row * 10, 0);
        AddField(column, row, color).Owner.Position = place;
        var camera = AddFlatCamera();
        camera.Owner.Tag = "Untagged";
        camera.Owner.Position = place + new Vector3(0, 0, -10);
        camera.OrthographicSize = 0.5f;
        camera.View = new(column / 8f, 1 - (row + 1) / 4f, 1 / 8f, 0.25f);
        camera.Depth = 1;
        var effect = camera.Owner.Add<ImageEffect>();
        effect.Material = new(shader);
        effect.Material.Values.Set("_Color", Color.White);
    }

    private static void AddTexts()
    {
        var square = new SceneObject("Square") { Position = PlaceOf(0, 2) }.Add<TextRenderer>();
        (square.Text, square.Size, square.Color) = ("■", 2.4f, Green);
    }

    // Its parts lie in pixels from the middle: a red one, and over it a sprite that hangs between the images.
    private static void AddCanvases()
    {
        var camera = AddFlatCamera();
        camera.Owner.Tag = "Untagged";
        (camera.Clear, camera.Depth, camera.LayerMask) = (CameraClear.Depth, 2, 0);
        var canvas = new SceneObject("Canvas").Add<Canvas>();
        (canvas.Place, canvas.Camera) = (CanvasPlace.Camera, camera);
        AddImage(canvas.Owner, PlaceOf(1, 2), Green);
        AddImage(canvas.Owner, PlaceOf(2, 2), new(1, 0, 0));
        // One pixel wide in the tests' window.
        AddImage(canvas.Owner, PlaceOf(3, 3) + new Vector3(0.015f, 0, 0), Green, 3);
        var sprite = AddField(2, 2, Green);
        sprite.Owner.SetParent(canvas.Owner, keepWorld: false);
        (sprite.Owner.LocalPosition, sprite.Owner.LocalScale) = (PlaceOf(2, 2) * 100, new(100, 100, 1));
        var standing = new SceneObject("Standing").Add<Canvas>();
        (standing.Place, standing.SortingOrder) = (CanvasPlace.World, 1);
        (standing.Owner.Position, standing.Owner.LocalScale) = (PlaceOf(5, 2), new(0.01f, 0.01f, 1));
        AddImage(standing.Owner, Vector3.Zero, Green);
        AddField(5, 2, new(1, 0, 0));
    }

    private static void AddImage(SceneObject canvas, Vector3 place, Color color, float width = 200)
    {
        var image = new SceneObject("Image", canvas).Add<Image>();
        (image.Color, image.Rect.Size, image.Rect.AnchoredPosition) = (color, new(width, 200), new(place.x * 100, place.y * 100));
    }

    private static void AddMixtures()
    {
        var particles = new SceneObject("Particles") { Position = PlaceOf(3, 2) }.Add<ParticleSystem>();
        particles.Settings = new() { Picture = new(White), Rate = 0, Life = 100, StartSize = 2, StartSpeed = 0 };
        particles.Settings.Bursts.Add(new() { Count = 1 });
        particles.Values.Set("_Color", Green);
        AddField(4, 2, Green);
        var whirl = AddField(4, 2, Color.White);
        (whirl.Material, whirl.SortingOrder) = (new("Twirl"), 1);
        AddBox(6, 2, -1, Green);
        AddField(6, 2, new(1, 0, 0));
    }

    // All of the sky is one green picture.
    private static void AddSky()
    {
        RenderSettings.Sky = new("Panorama");
        RenderSettings.Sky.Values.Set("_MainTex", new Texture(1, 1, [0, 255, 0, 255]) { KeepsPixels = true });
        var camera = AddFlatCamera();
        camera.Owner.Tag = "Untagged";
        (camera.Clear, camera.Depth, camera.LayerMask, camera.View) = (CameraClear.Sky, 1, 0, new(2 / 8f, 0, 1 / 8f, 0.25f));
    }

    private static Color Green => new(0, 1, 0);

    private static SpriteRenderer AddField(int column, int row, Color color)
    {
        var field = new SceneObject($"Field {column} {row}") { Position = PlaceOf(column, row) }.Add<SpriteRenderer>();
        field.Sprite = new(White);
        field.Size = new(2, 2);
        field.Color = color;
        return field;
    }

    /// <summary>Eight fields in each of four rows.</summary>
    private static Vector3 PlaceOf(int column, int row) => At(column * 240 + 120, row * 270 + 135);
}

namespace Engine.Tests.Drawing;

public sealed class CameraTests : EngineTest
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Screen_and_world_agree(bool isOrthographic)
    {
        var camera = new SceneObject { Position = new(3, 2, -21), EulerAngles = new(10, 30, 5), LocalScale = new(2, 2, 2) }.Add<Camera>();
        camera.IsOrthographic = isOrthographic;
        camera.View = new(0.25f, 0, 0.5f, 1);
        var point = camera.Owner.Position + camera.Owner.Forward * 12 + camera.Owner.Right * 2 + camera.Owner.Up;
        var screen = camera.WorldToScreen(point);
        Assert.Equal(12, screen.z, 3);
        Assert.True(screen.x > Screen.Width / 2f && screen.y > Screen.Height / 2f);
        Assert.True(Vector3.Distance(point, camera.ScreenToWorld(screen)) < 0.001f);
        var onPlane = camera.ScreenToPlane(new(screen.x, screen.y), point, Vector3.Up);
        Assert.True(onPlane is { } met && Vector3.Distance(point, met) < 0.001f);
    }

    [Fact]
    public void Looks_along_Z_with_X_to_the_right()
    {
        var camera = new SceneObject { Position = new(0, 0, -10) }.Add<Camera>();
        Assert.Equal(new Vector3(Screen.Width / 2f, Screen.Height / 2f, 10), camera.WorldToScreen(Vector3.Zero));
        Assert.True(camera.WorldToScreen(Vector3.Right).x > Screen.Width / 2f);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Narrow_picture_shows_as_much_across(bool isOrthographic)
    {
        var camera = new SceneObject { Position = new(0, 0, -10) }.Add<Camera>();
        camera.IsOrthographic = isOrthographic;
        var edge = camera.ScreenToWorld(new(0, Screen.Height / 2f, 10));
        var wide = camera.Aspect;
        camera.NarrowestAspect = wide;
        camera.View = new(0, 0, 0.25f, 1);
        var narrow = camera.ScreenToWorld(new(0, Screen.Height / 2f, 10));
        Assert.True(Vector3.Distance(edge, narrow) < 0.001f);
        Assert.Equal(0, camera.WorldToScreen(edge).x, 2);
        camera.NarrowestAspect = 0;
        Assert.Equal(edge.x / 4, camera.ScreenToWorld(new(0, Screen.Height / 2f, 10)).x, 3);
    }

    [Fact]
    public void Failing_hook_or_renderer_leaves_the_rest_of_the_picture()
    {
        var camera = new SceneObject().Add<Camera>();
        new SceneObject().Add<Broken>();
        new SceneObject().Add<LineRenderer>().Points.AddRange([Vector3.Zero, Vector3.Right]);
        Camera.BeforeDraw += _ => throw new InvalidOperationException("hook");
        Assert.Equal(1, camera.Gather().Flat.CommandCount);
        Assert.Equal(["Exception: InvalidOperationException: hook", "Exception: InvalidOperationException: renderer"], Logged);
    }

    [Fact]
    public void Renderers_that_differ_in_color_share_a_command()
    {
        var camera = new SceneObject().Add<Camera>();
        var texture = new Texture(1, 1, [255, 255, 255, 255]);
        for (var index = 0; index < 3; index++)
        {
            var sprite = new SceneObject().Add<SpriteRenderer>();
            sprite.Sprite = new(texture);
            sprite.Values.Set("_Alpha", index / 3f);
            sprite.Values.Set("_Black", new Color(1, 0, 0, 0));
        }
        Assert.Equal(1, camera.Gather().Flat.CommandCount);
    }

    [Fact]
    public void A_material_colors_whatever_is_drawn_with_it()
    {
        var camera = new SceneObject().Add<Camera>();
        var sprite = new SceneObject().Add<SpriteRenderer>();
        sprite.Sprite = new(new Texture(1, 1, [255, 255, 255, 255]));
        var glass = new Material("");
        glass.Values.Set("_Color", new Color(1, 0, 0));
        sprite.Material = glass;
        Assert.Equal(Vertex.Pack(new(1, 0, 0)), Shown());
        glass.Values.Set("_Color", new Color(0, 0, 1));
        Assert.Equal(Vertex.Pack(new(0, 0, 1)), Shown());
        sprite.Values.Set("_Color", new Color(0, 1, 0));
        Assert.Equal(Vertex.Pack(new(0, 1, 0)), Shown());

        uint Shown() => camera.Gather().Flat.Vertices[0].Color;
    }

    [Theory]
    [InlineData(0, 4)]
    [InlineData(3, 8)]
    public void Only_sprites_that_lean_in_the_picture_have_faded_edges(float lean, int vertices)
    {
        var camera = new SceneObject { EulerAngles = new(10, 30, 5) }.Add<Camera>();
        var turn = camera.Owner.Rotation * Quaternion.Euler(0, 0, lean);
        var sprite = new SceneObject { Position = camera.Owner.Forward * 12, Rotation = turn }.Add<SpriteRenderer>();
        sprite.Sprite = new(new Texture(100, 100, new byte[40000]));
        Assert.Equal(vertices, camera.Gather().Flat.VertexCount);
    }

    private sealed class Broken : Renderer
    {
        public override void Draw(DrawList list) => throw new InvalidOperationException("renderer");
    }
}

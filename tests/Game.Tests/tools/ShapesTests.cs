namespace Game.Tests.tools;

/// <summary>The shapes that developers draw over a picture.</summary>
public sealed class ShapesTests : GameTest
{
    private readonly Camera _camera;
    private readonly DrawGL _shapes;

    public ShapesTests()
    {
        Platform.HasTools = true;
        _camera = new SceneObject("Camera").Add<Camera>();
        _shapes = _camera.Owner.Add<DrawGL>();
    }

    public override void Dispose()
    {
        Platform.HasTools = false;
        base.Dispose();
    }

    private Vector3[] Draw(Action draw)
    {
        _shapes.Drawing += draw;
        var flat = _camera.Gather().Flat;
        _shapes.Drawing -= draw;
        return [.. flat.Vertices.ToArray().Select(vertex => vertex.Position)];
    }

    [Theory]
    [InlineData(30, 1, 900)]
    [InlineData(31, 1, 930)]
    public void Shapes_fill_the_room_that_they_are_given(int pieces, float size, int triangles)
    {
        _shapes.CIRCLE_COUNT = pieces;
        var points = Draw(() => _shapes.DrawSphere(Color.White, new(0, 0, 5), size));
        Assert.Equal(triangles * 3, points.Length);
        Assert.All(points, point => Assert.Equal(size / 2, Vector3.Distance(point, new(0, 0, 5)), 0.001f));
    }

    [Fact]
    public void Boxes_have_six_closed_sides()
    {
        var points = Draw(() => _shapes.DrawBox(Color.White, new(0, 0, 5), new(2, 4, 6), Quaternion.Identity));
        Assert.Equal((36, 8), (points.Length, points.Distinct().Count()));
        foreach (var side in points.Chunk(6))
            Assert.Equal(4, side.Distinct().Count());
        Assert.Equal(6, points.Chunk(6).Select(side => side.Aggregate(Vector3.Zero, (sum, point) => sum + point) / 6).Distinct().Count());
    }

    [Fact]
    public void Lines_need_two_points_and_an_open_picture()
    {
        Assert.Empty(Draw(() => _shapes.DrawLine(Color.White, [new(0, 0, 5)])));
        Assert.Empty(Draw(() => _shapes.DrawLine2D(Color.White, 3, [new(10, 10)])));
        Assert.Equal(6, Draw(() => _shapes.DrawLine2D(Color.White, 3, [new(10, 10), new(50, 10)])).Length);
        _shapes.DrawLine(Color.White, [new(0, 0, 5), new(1, 0, 5)]);
        Platform.HasTools = false;
        Assert.Empty(Draw(() => _shapes.DrawSphere(Color.White, default, 1)));
    }
}

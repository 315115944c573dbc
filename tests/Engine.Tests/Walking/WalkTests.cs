namespace Engine.Tests.Walking;

public sealed class WalkTests : EngineTest
{
    private readonly SceneObject _arena;
    private readonly WalkGrid _grid;

    public WalkTests()
    {
        _arena = new("arena");
        Add(MeshShapes.Ground(), Vector3.Zero, new(20, 1, 20));
        _grid = new SceneObject("grid").Add<WalkGrid>();
        _grid.Size = new(20, 10, 20);
    }

    private SceneObject Add(Mesh mesh, Vector3 place, Vector3 scale, int layer = 0)
    {
        var thing = new SceneObject("thing", _arena) { LocalPosition = place, LocalScale = scale, Layer = layer };
        thing.Add<MeshRenderer>().Mesh = mesh;
        return thing;
    }

    private Walker Walk(Vector3 from, Vector3 to)
    {
        _grid.Build(_arena, Layers.Mask("Water"));
        var walker = new SceneObject("moth") { LocalPosition = from }.Add<Walker>();
        walker.Destination = to;
        return walker;
    }

    [Fact]
    public void A_walker_goes_around_walls_and_over_low_steps()
    {
        Add(MeshShapes.Box(), new(0, 1, 1), new(1, 2, 16));
        Add(MeshShapes.Box(), new(0, 0, -8.5f), new(1, 0.4f, 3));
        Add(MeshShapes.Box(), new(5, 1, -5), new(8, 2, 1), Layers.Number("Water"));
        var walker = Walk(new(-5, 3, 0), new(5, 0, 0));
        Assert.Equal(new(-5, 0, 0), walker.Owner.Position);
        Assert.Equal(MathF.Sqrt(4.2f * 4.2f + 7.2f * 7.2f) * 2 + 1.5f, walker.RemainingDistance, 1f);
        var highest = 0f;
        for (var frame = 0; frame < 600; frame++)
        {
            GameLoop.Frame(Clock.Step);
            var place = walker.Owner.Position;
            highest = MathF.Max(highest, place.y);
            Assert.False(MathF.Abs(place.x) < 0.5f && place.z > -7, $"It walks through the wall at {place}.");
        }
        Assert.Equal(new(5, 0, 0), walker.Owner.Position);
        Assert.Equal((0.2f, 0f, Vector3.Zero), (highest, walker.RemainingDistance, walker.Velocity));
    }

    [Fact]
    public void What_cannot_be_reached_is_approached_and_stops_are_kept()
    {
        Add(MeshShapes.Box(), new(0, 1, 0), new(1, 2, 20));
        var walker = Walk(new(-5, 0, 0), new(5, 0, 0));
        walker.StoppingDistance = 1;
        GameLoop.RunFor(0.5);
        Assert.Equal(3.5f, walker.Velocity.Length, 0.01f);
        walker.IsStopped = true;
        var place = walker.Owner.Position;
        GameLoop.RunFor(1);
        Assert.Equal((place, Vector3.Zero), (walker.Owner.Position, walker.Velocity));
        walker.IsStopped = false;
        GameLoop.RunFor(5);
        Assert.Equal(-1.9f, walker.Owner.Position.x, 0.3f);
        Assert.Equal(1, walker.RemainingDistance, 0.01f);
    }

    [Fact]
    public void A_walker_that_is_pushed_into_a_stone_comes_back_to_the_ground()
    {
        Add(MeshShapes.Box(), new(0, 1, 0), new(4, 2, 4));
        var walker = Walk(new(-5, 0, 0), new(-5, 0, 0));
        walker.IsStopped = true;
        walker.Owner.Position = new(-1, 0, 0);
        GameLoop.Frame(Clock.Step);
        Assert.Equal(new(-2.4f, 0, 0), walker.Owner.Position, (one, other) => Vector3.Distance(one, other) < 0.3f);
        walker.IsStopped = false;
        walker.Destination = new(5, 0, 0);
        GameLoop.RunFor(5);
        Assert.Equal(new(5, 0, 0), walker.Owner.Position);
    }

    [Fact]
    public void A_walker_follows_a_goal_that_moves()
    {
        Add(MeshShapes.Box(), new(0, 1, 2), new(1, 2, 16));
        var walker = Walk(new(-5, 0, 0), new(5, 0, 0));
        for (var frame = 0; frame < 900; frame++)
        {
            GameLoop.Frame(Clock.Step);
            walker.Destination = new(5, 0, MathF.Min(frame / 60f, 8));
            Assert.False(MathF.Abs(walker.Owner.Position.x) < 0.5f && walker.Owner.Position.z > -6);
        }
        Assert.Equal(new(5, 0, 8), walker.Owner.Position);
    }

    [Fact]
    public void Without_ground_nothing_moves_until_there_is_some()
    {
        var walker = new SceneObject("moth") { LocalPosition = new(0, 5, 0) }.Add<Walker>();
        walker.Destination = new(3, 0, 0);
        GameLoop.RunFor(1);
        Assert.Equal((new Vector3(0, 5, 0), false), (walker.Owner.Position, walker.IsOnGround));
        _grid.Build(_arena);
        GameLoop.Frame(Clock.Step);
        walker.Destination = new(3, 0, 0);
        GameLoop.RunFor(1);
        Assert.Equal(new(3, 0, 0), walker.Owner.Position);
        _grid.Owner.DestroyNow();
        Assert.False(walker.IsOnGround);
    }
}

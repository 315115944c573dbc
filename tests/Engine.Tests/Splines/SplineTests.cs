namespace Engine.Tests.Splines;

public sealed class SplineTests : EngineTest
{
    private static Spline Make(params Vector3[] points)
    {
        var spline = new SceneObject("way").Add<Spline>();
        spline.Points = [.. points];
        return spline;
    }

    private static SplineFollower Follow(Spline spline, float position, float speed, SplineDirection direction = SplineDirection.Forward)
    {
        var follower = new SceneObject("coach").Add<SplineFollower>();
        (follower.Spline, follower.Direction, follower.Speed) = (spline, direction, speed);
        follower.Position = position;
        follower.Play();
        return follower;
    }

    [Fact]
    public void A_straight_way_is_as_long_as_it_looks_in_the_world()
    {
        var spline = Make(new(0, 0, 0), new(1, 0, 0), new(10, 0, 0));
        Assert.Equal(10, spline.Length, 3);
        (spline.Owner.LocalPosition, spline.Owner.LocalScale) = (new(0, 5, 0), new(2, 2, 2));
        Assert.Equal(20, spline.Length, 3);
        Assert.True(Vector3.Distance(new(7, 5, 0), spline.PointAt(7)) < 1e-3f);
        Assert.Equal((new Vector3(0, 5, 0), new Vector3(20, 5, 0)), (spline.PointAt(-3), spline.PointAt(99)));
        Assert.True(Vector3.Distance(Vector3.Right, spline.DirectionAt(7)) < 1e-3f);
    }

    [Fact]
    public void Equal_distances_lie_equally_far_apart_on_a_bend()
    {
        var circle = Enumerable.Range(0, 9).Select(index => index * MathF.PI / 8).Select(turn => new Vector3(MathF.Cos(turn) * 50, 0, MathF.Sin(turn) * 50)).ToArray();
        var spline = Make(circle);
        Assert.Equal(MathF.PI * 50, spline.Length, 0.5f);
        for (var distance = 0f; distance < 150; distance += 1)
        {
            Assert.Equal(1, Vector3.Distance(spline.PointAt(distance), spline.PointAt(distance + 1)), 0.001f);
            Assert.Equal(50, spline.PointAt(distance).Length, 0.25f);
            Assert.True(Vector3.Dot(spline.DirectionAt(distance), spline.DirectionAt(distance + 1)) > 0.999f);
        }
    }

    [Fact]
    public void A_follower_takes_the_rest_of_its_step_to_the_next_spline()
    {
        var (first, second) = (Make(new(0, 0, 0), new(10, 0, 0)), Make(new(10, 0, 10), new(10, 0, 0)));
        var (head, tail) = (Follow(first, 5, 6), Follow(first, 2, 6));
        var ends = new List<float>();
        void Next(SplineFollower follower)
        {
            ends.Add(follower.Position);
            follower.SwitchTo(second, 1);
            follower.Direction = SplineDirection.Backward;
        }

        foreach (var follower in new[] { head, tail })
        {
            follower.EndReached += Next;
            follower.EndReached += Next;
        }
        for (var step = 0; step < 100; step++)
            GameLoop.Frame(Clock.Step);
        Assert.Equal([10, 10], ends);
        Assert.Equal((5f, 8f), (MathF.Round(head.Position, 3), MathF.Round(tail.Position, 3)));
        Assert.True(Vector3.Distance(new(10, 0, 5), head.Owner.Position) < 1e-3f, head.Owner.Position.ToString());
        Assert.True(Vector3.Distance(new(0, 0, -1), head.Owner.Forward) < 1e-3f);
    }

    [Fact]
    public void A_follower_in_a_template_keeps_its_place()
    {
        var template = Template.Read("<Object><Object name='Coach'><SplineFollower spline='/' position='4' /></Object><Spline points='0 0 0, 10 0 0' /></Object>", "way.xml", (_, _) => null);
        var way = template.Instantiate(new SceneObject("world") { LocalPosition = new(0, 0, 7) });
        Assert.Equal(new(4, 0, 7), way.Child(0)!.Position);
    }

    [Fact]
    public void An_end_is_told_once_until_the_follower_has_left_it()
    {
        var follower = Follow(Make(new(0, 0, 0), new(10, 0, 0)), 9, 60);
        var ends = 0;
        follower.EndReached += _ => ends++;
        GameLoop.RunFor(1);
        Assert.Equal((10f, 1), (follower.Position, ends));
        // Braking may move the follower back a little.
        follower.Speed = -0.1f;
        GameLoop.RunFor(1);
        Assert.Equal(9.9f, follower.Position, 3);
        follower.Speed = 60;
        GameLoop.RunFor(1);
        Assert.Equal((10f, 2), (follower.Position, ends));
        follower.Stop();
        follower.Position = 3;
        GameLoop.RunFor(1);
        Assert.Equal((3f, 2), (follower.Position, ends));
    }
}

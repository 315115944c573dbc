using Engine;
using KX.Basic;
using static MathUtil;

namespace Game.Tests.basic;

public class MathUtilTests : Listening
{
    [Fact]
    public void Curves_run_from_start_to_end()
    {
        for (var type = EaseType.min + 1; type < EaseType.max; type++)
        {
            Assert.Equal(2, Curve(type, 2, 5, 0), 0.01f);
            Assert.Equal(5, Curve(type, 2, 5, 1), 0.01f);
        }
        Assert.Equal(1, easeInElastic(0, 1, 1));
        Assert.Equal(1, Curve(EaseType.min, 0, 1, 0.5f));
        Assert.Equal(["未知的类型:min"], Errors);
    }

    // A quarter of the way; the second half of the in-out curves mirrors the first.
    [Theory]
    [InlineData(EaseType.easeInQuad, 0.0625)]
    [InlineData(EaseType.easeOutQuad, 0.4375)]
    [InlineData(EaseType.easeInOutQuad, 0.125)]
    [InlineData(EaseType.easeOutCubic, 0.578125)]
    [InlineData(EaseType.easeInOutQuart, 0.03125)]
    [InlineData(EaseType.easeInSine, 0.07612)]
    [InlineData(EaseType.easeInOutExpo, 0.015625)]
    [InlineData(EaseType.easeInCirc, 0.031754)]
    [InlineData(EaseType.easeInOutCirc, 0.066987)]
    [InlineData(EaseType.easeOutBounce, 0.47265625)]
    [InlineData(EaseType.easeInBack, -0.0641366)]
    [InlineData(EaseType.easeInOutBack, -0.0996818)]
    [InlineData(EaseType.easeOutElastic, 0.9116117)]
    public void Curves_have_their_shape(EaseType type, double value)
    {
        Assert.Equal(value, Curve(type, 0, 1, 0.25f), 1e-5);
        if (type.ToString().StartsWith("easeInOut"))
            Assert.Equal(1 - value, Curve(type, 0, 1, 0.75f), 1e-5);
    }

    [Fact]
    public void Angles_take_the_shorter_way()
    {
        Assert.Equal(360, clerp(350, 10, 0.5f));
        Assert.Equal(0, clerp(10, 350, 0.5f));
    }

    [Fact]
    public void Weights_decide_and_become_their_sums()
    {
        Pair<string, int>[] items = [new("often", 3), new("never", 0), new("seldom", 2)];
        var drawn = Enumerable.Range(0, 5000).Select(_ => GetRandomByWeight([.. items])!).CountBy(item => item).ToDictionary();
        Assert.False(drawn.ContainsKey("never"));
        // The first item has one more of the five rolls than its weight, the last one fewer.
        Assert.InRange(drawn["often"], 3800, 4200);
        GetRandomByWeight(items);
        Assert.Equal([3, 3, 5], items.Select(item => item.v));
        Assert.Null(GetRandomByWeight(Array.Empty<Pair<string, int>>()));
    }

    [Fact]
    public void Boxes_are_set_beside_others_where_there_is_room()
    {
        var outer = Box(0, 0, 1000, 500);
        var moved = Box(0, 0, 100, 50);
        moved.Owner.Position = new(0, 0, 7);

        AlignCtrl(outer, Box(-400, 0, 100, 100), moved, new(10, 20), true);
        Assert.Equal(new Vector3(-290, 0, 7), moved.Owner.Position);
        Assert.Equal(90, moved.Owner.LocalEulerAngles.z, 0.01f);
        moved.Owner.LocalRotation = Quaternion.Identity;
        AlignCtrl(outer, Box(0, 190, 100, 100), moved, new(10, 20), false);
        Assert.Equal(new Vector3(0, 95, 7), moved.Owner.Position);

        Assert.Equal(CornerType.leftTop, AlignCtrlToCornerOfSquare(outer, Box(300, -100, 100, 60), moved, new(10, 20), false));
        Assert.Equal(new Vector3(260, -50, 7), moved.Owner.Position);

        // No room above on the left, so the upper right corner is the first that has some.
        CalcAlignPos(outer, Box(-450, 0, 100, 100), moved, new(10, 20));
        Assert.Equal(Vector2.Zero, moved.Pivot);
        Assert.Equal(new Vector3(-390, 70, 7), moved.Owner.Position);
    }

    private static RectLayout Box(float x, float y, float width, float height)
    {
        var box = new SceneObject("Box").Add<RectLayout>();
        box.Size = new(width, height);
        box.Owner.Position = new(x, y, 0);
        return box;
    }
}

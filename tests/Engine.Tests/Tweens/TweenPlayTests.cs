namespace Engine.Tests.Tweening;

/// <summary>What may happen to a tween while it runs.</summary>
public class TweenPlayTests : EngineTest
{
    private readonly SceneObject _thing;
    private readonly List<string> _heard = [];

    public TweenPlayTests() => _thing = new("lamp");

    [Fact]
    public void A_move_begins_where_the_thing_is_after_the_delay()
    {
        Tweens.MoveLocalX(_thing, 10, 1).SetEase(Ease.Linear).SetDelay(0.5f).OnStart(() => _heard.Add("start"));
        GameLoop.RunFor(0.4);
        _thing.LocalPosition = new(7, 0, 0);
        Assert.Empty(_heard);
        GameLoop.RunFor(0.6);
        Assert.Equal((8.5f, "start"), (MathF.Round(_thing.LocalPosition.x, 1), _heard.Single()));
    }

    [Fact]
    public void Turns_take_the_shorter_way()
    {
        _thing.LocalEulerAngles = new(0, 0, 350);
        Tweens.RotateLocal(_thing, new(0, 0, 10), 1).SetEase(Ease.Linear);
        GameLoop.RunFor(0.25);
        Assert.Equal(355, _thing.LocalEulerAngles.z, 0.1f);
    }

    [Fact]
    public void A_tween_can_wait()
    {
        var tween = Tweens.MoveLocalX(_thing, 10, 0.5f).OnKill(() => _heard.Add("gone"));
        GameLoop.RunFor(0.25);
        tween.Pause();
        var place = _thing.LocalPosition.x;
        GameLoop.RunFor(1);
        Assert.Equal((place, true), (_thing.LocalPosition.x, tween.IsRunning));
        tween.Play();
        GameLoop.RunFor(0.3);
        Assert.Equal((10f, "gone"), (_thing.LocalPosition.x, _heard.Single()));
    }

    [Fact]
    public void What_fails_is_logged_once_and_the_others_go_on()
    {
        Tweens.Value(0, 1, 1, _ => throw new InvalidOperationException("broken"));
        Tweens.After(0.1f, () => throw new InvalidOperationException("late"));
        Tweens.MoveLocalX(_thing, 10, 1);
        GameLoop.RunFor(1.1);
        Assert.Equal(10, _thing.LocalPosition.x);
        Assert.Equal(["broken", "late"], Logged.Select(line => line.Split(' ')[^1]));
    }

    [Fact]
    public void Tweens_in_steps_move_only_with_the_steps()
    {
        var steps = 0;
        Tweens.Value(0, 1, 1, _ => steps++).InSteps();
        for (var frame = 0; frame < 30; frame++)
            GameLoop.Frame(1 / 120.0);
        Assert.Equal(15, steps);
    }

    [Fact]
    public void Jumps_and_shakes_leave_things_where_they_belong()
    {
        Tweens.Jump(_thing, new(4, 0, 0), 3, 2, 1);
        Assert.Equal(3, Farthest(() => _thing.LocalPosition.y), 0.1f);
        Assert.Equal(new Vector3(4, 0, 0), _thing.LocalPosition);
        Tweens.Shake(_thing, new(2, 0, 0), 0.5f);
        Assert.InRange(Farthest(() => Math.Abs(_thing.LocalPosition.x - 4)), 0.2f, 2);
        Assert.Equal(new Vector3(4, 0, 0), _thing.LocalPosition);
    }

    [Theory]
    [InlineData(0, "")]
    [InlineData(1, "a")]
    [InlineData(2, "a<b>c</b>")]
    [InlineData(3, "a<b>c<color=#f00>d</color></b>")]
    [InlineData(4, "a<b>c<color=#f00>d</color></b><sprite=3>")]
    [InlineData(5, "a<b>c<color=#f00>d</color></b><sprite=3>😀")]
    [InlineData(9, "a<b>c<color=#f00>d</color></b><sprite=3>😀 < e")]
    public void A_typed_text_never_shows_half_a_tag(int letters, string expected) =>
        Assert.Equal(expected, new TypedText("a<b>c<color=#f00>d</color></b><sprite=3>😀 < e").Start(letters));

    private static float Farthest(Func<float> distance) => Enumerable.Range(0, 66).Max(_ =>
    {
        GameLoop.RunFor(1 / 60.0);
        return distance();
    });
}

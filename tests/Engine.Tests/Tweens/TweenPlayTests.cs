namespace Engine.Tests.Tweening;

/// <summary>Loops, ways back, and what may happen to a tween while it runs.</summary>
public class TweenPlayTests : EngineTest
{
    private readonly SceneObject _thing;
    private readonly List<string> _heard = [];

    public TweenPlayTests() => _thing = new("lamp");

    [Fact]
    public void Loops_begin_again_or_go_back_and_each_round_is_told()
    {
        var again = Tweens.MoveLocalX(_thing, 10, 1).SetEase(Ease.Linear).SetLoops(3).OnLoop(() => _heard.Add("round")).OnComplete(() => _heard.Add("end"));
        GameLoop.RunFor(1.25);
        Assert.Equal(2.5f, _thing.LocalPosition.x, 0.01f);
        GameLoop.RunFor(2);
        Assert.Equal((10f, false), (_thing.LocalPosition.x, again.IsRunning));
        Assert.Equal(["round", "round", "round", "end"], _heard);

        Tweens.MoveLocalX(_thing, 20, 1).SetEase(Ease.Linear).SetLoops(-1, returns: true);
        GameLoop.RunFor(101.25);
        Assert.Equal(17.5f, _thing.LocalPosition.x, 0.05f);
    }

    [Fact]
    public void A_start_can_be_given_instead_of_the_end_and_an_end_as_a_distance()
    {
        _thing.LocalPosition = new(2, 0, 0);
        Tweens.MoveLocalX(_thing, 10, 1).From();
        Assert.Equal(10, _thing.LocalPosition.x);
        GameLoop.RunFor(1.1);
        Assert.Equal(2, _thing.LocalPosition.x);
        Tweens.MoveLocalX(_thing, 3, 1).SetRelative().SetDelay(0.5f).OnStart(() => _heard.Add("start"));
        GameLoop.RunFor(0.4);
        _thing.LocalPosition = new(7, 0, 0);
        Assert.Empty(_heard);
        GameLoop.RunFor(1.2);
        Assert.Equal((10f, "start"), (_thing.LocalPosition.x, _heard.Single()));
    }

    [Fact]
    public void Turns_take_the_shorter_way_unless_they_are_told_how_far()
    {
        _thing.LocalEulerAngles = new(0, 0, 350);
        Tweens.RotateLocal(_thing, new(0, 0, 10), 1).SetEase(Ease.Linear);
        GameLoop.RunFor(0.25);
        Assert.Equal(355, _thing.LocalEulerAngles.z, 0.1f);
        GameLoop.RunFor(1);
        Tweens.RotateLocal(_thing, new(0, 0, 720), 1).SetEase(Ease.Linear).SetRelative();
        GameLoop.RunFor(0.25);
        Assert.Equal(190, _thing.LocalEulerAngles.z, 0.1f);
    }

    [Fact]
    public void A_tween_can_wait_go_back_and_play_again_from_its_own_end()
    {
        var rounds = 0;
        Tween? tween = null;
        tween = Tweens.MoveLocalX(_thing, 10, 0.5f).OnComplete(() =>
        {
            if (++rounds == 1)
                tween!.Restart();
        }).OnKill(() => _heard.Add("gone"));
        GameLoop.RunFor(0.75);
        Assert.True(tween.IsRunning && _thing.LocalPosition.x is > 5 and < 10);
        tween.Pause();
        var place = _thing.LocalPosition.x;
        GameLoop.RunFor(1);
        Assert.Equal(place, _thing.LocalPosition.x);
        tween.Rewind();
        GameLoop.RunFor(1);
        Assert.Equal((0f, 1), (_thing.LocalPosition.x, rounds));
        tween.Play();
        GameLoop.RunFor(0.6);
        Assert.Equal((10f, 2, "gone"), (_thing.LocalPosition.x, rounds, _heard.Single()));
    }

    [Fact]
    public void What_fails_is_logged_once_and_the_others_go_on()
    {
        Tweens.Value(0, 1, 1, _ => throw new InvalidOperationException("broken"));
        Tweens.Value(0, 1, 1, _ => { }).SetEase(_ => throw new InvalidOperationException("bent"));
        Tweens.After(0.1f, () => throw new InvalidOperationException("late"));
        Tweens.MoveLocalX(_thing, 10, 1);
        GameLoop.RunFor(1.1);
        Assert.Equal(10, _thing.LocalPosition.x);
        Assert.Equal(["broken", "bent", "late"], Logged.Select(line => line.Split(' ')[^1]));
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
        var highest = 0f;
        Tweens.Jump(_thing, new(4, 0, 0), 3, 2, 1).OnStep(_ => highest = Math.Max(highest, _thing.LocalPosition.y));
        GameLoop.RunFor(1.1);
        Assert.Equal(new Vector3(4, 0, 0), _thing.LocalPosition);
        Assert.Equal(3, highest, 0.1f);
        var widest = 0f;
        Tweens.Shake(_thing, new(2, 0, 0), 0.5f).OnStep(_ => widest = Math.Max(widest, Math.Abs(_thing.LocalPosition.x - 4)));
        GameLoop.RunFor(0.6);
        Assert.Equal(new Vector3(4, 0, 0), _thing.LocalPosition);
        Assert.InRange(widest, 0.2f, 2);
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
}

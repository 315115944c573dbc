namespace Engine.Tests.Tweening;

public class TweenTests : EngineTest
{
    private readonly SceneObject _thing;
    private readonly List<string> _heard = [];

    public TweenTests() => _thing = new("lamp");

    [Fact]
    public void A_move_ends_where_it_shall_and_has_stopped_when_it_says_so()
    {
        Tween? tween = null;
        tween = Tweens.Move(_thing, new(10, 0, 0), 0.5f).SetEase(Ease.Linear).OnComplete(() => _heard.Add($"running {tween!.IsRunning}"));
        GameLoop.RunFor(0.25);
        Assert.Equal(5, _thing.Position.x, 0.2f);
        GameLoop.RunFor(0.3);
        Assert.Equal(10, _thing.Position.x);
        Assert.Equal(["running False"], _heard);
    }

    [Fact]
    public void A_sequence_runs_its_parts_in_order_and_a_killed_one_can_be_filled_again()
    {
        var sequence = Tweens.Sequence()
            .Append(Tweens.After(0.2f, () => _heard.Add("first")))
            .Join(Tweens.After(0.1f, () => _heard.Add("beside")))
            .AppendInterval(0.2f)
            .AppendCallback(() => _heard.Add("last"));
        sequence.OnComplete(() => _heard.Add("done"));
        GameLoop.RunFor(0.3);
        Assert.Equal(["beside", "first"], _heard);
        GameLoop.RunFor(0.2);
        Assert.Equal(["beside", "first", "last", "done"], _heard);
        _heard.Clear();
        sequence.Kill();
        sequence.Append(Tweens.After(0.1f, () => _heard.Add("again")));
        GameLoop.RunFor(0.2);
        Assert.Equal(["again", "done"], _heard);
    }

    [Fact]
    public void Tweens_end_by_their_target_with_or_without_completing()
    {
        Tweens.Scale(_thing, new(3, 3, 3), 1).OnComplete(() => _heard.Add("scaled"));
        Assert.Equal(1, Tweens.Kill(_thing, complete: true));
        Assert.Equal((3f, "scaled"), (_thing.LocalScale.x, _heard.Single()));
        Tweens.Move(_thing, new(9, 0, 0), 1).OnComplete(() => _heard.Add("moved"));
        Tweens.KillAll();
        GameLoop.RunFor(2);
        Assert.Single(_heard);
        Tweens.Move(_thing, new(9, 0, 0), 1).OnComplete(() => _heard.Add("moved"));
        _thing.DestroyNow();
        GameLoop.RunFor(2);
        Assert.Single(_heard);
        Assert.Equal(0, Tweens.Count);
    }

    [Fact]
    public void Of_two_moves_of_equal_length_the_last_to_end_finds_its_target_free()
    {
        Tweens.Move(_thing, new(9, 0, 0), 0.5f).OnComplete(() => _heard.Add($"{Tweens.Has(_thing)}"));
        Tweens.Sequence().Append(Tweens.Rotate(_thing, new(0, 90, 0), 0.5f)).OnComplete(() => _heard.Add($"{Tweens.Has(_thing)}"));
        GameLoop.RunFor(1);
        Assert.Equal(["True", "False"], _heard);
    }

    [Fact]
    public void A_shaken_thing_comes_to_rest_where_it_was()
    {
        _thing.LocalEulerAngles = new(0, 30, 0);
        Tweens.ShakeRotation(_thing, new(10, 10, 10), 0.5f);
        GameLoop.RunFor(0.2);
        Assert.NotEqual(30, _thing.LocalEulerAngles.y, 0.01f);
        GameLoop.RunFor(0.5);
        Assert.Equal(30, _thing.LocalEulerAngles.y, 0.01f);
    }

    [Fact]
    public void Game_time_standing_still_stops_all_but_real_time_tweens()
    {
        Clock.Scale = 0;
        Tweens.After(0.1f, () => _heard.Add("scaled"));
        Tweens.After(0.1f, () => _heard.Add("real")).InRealTime();
        GameLoop.RunFor(0.5);
        Assert.Equal(["real"], _heard);
    }

    [Fact]
    public void Every_ease_begins_at_the_start_and_ends_at_the_end()
    {
        foreach (var ease in Enum.GetValues<Ease>())
        {
            Assert.Equal(0, Easing.At(ease, 0), 0.001f);
            Assert.Equal(1, Easing.At(ease, 1), 0.001f);
        }
        Assert.Equal(0.25f, Easing.At(Ease.InQuad, 0.5f), 4);
        Assert.Equal(0.75f, Easing.At(Ease.OutQuad, 0.5f), 4);
        Assert.Equal(Ease.InOutBounce, (Ease)31);
    }

    [Fact]
    public void A_thousand_running_tweens_allocate_nothing()
    {
        for (var index = 0; index < 1000; index++)
            Tweens.MoveLocal(new SceneObject(), new(index, 1, 0), 100);
        GameLoop.RunFor(0.1);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Tweens.AdvanceFrame();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }
}

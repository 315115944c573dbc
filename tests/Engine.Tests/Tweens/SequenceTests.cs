namespace Engine.Tests.Tweening;

public class SequenceTests : EngineTest
{
    private readonly SceneObject _thing;
    private readonly SceneObject _other;
    private readonly List<string> _heard = [];

    public SequenceTests() => (_thing, _other) = (new("lamp"), new("sign"));

    [Fact]
    public void Parts_take_their_start_from_where_the_last_one_ended_even_in_one_long_frame()
    {
        Tweens.Sequence()
            .Append(Tweens.MoveLocalX(_thing, 10, 0.1f))
            .Append(Tweens.MoveLocalX(_thing, 15, 0.1f).OnStart(() => _heard.Add($"{_thing.LocalPosition.x}")))
            .Insert(0.05f, Tweens.MoveLocalX(_other, 1, 0.05f));
        GameLoop.Frame(1);
        Assert.Equal((15f, 1f, "10"), (_thing.LocalPosition.x, _other.LocalPosition.x, _heard.Single()));
        Assert.Equal(0, Tweens.Count);
    }

    [Fact]
    public void What_one_target_has_in_a_sequence_can_end_without_the_rest()
    {
        Tweens.Sequence().Append(Tweens.MoveLocalX(_thing, 10, 1)).Join(Tweens.MoveLocalX(_other, 10, 1)).OnComplete(() => _heard.Add("done"));
        GameLoop.RunFor(0.5);
        var place = _thing.LocalPosition.x;
        Assert.Equal(1, Tweens.Kill(_thing));
        _other.DestroyNow();
        GameLoop.RunFor(1);
        Assert.Equal((place, "done"), (_thing.LocalPosition.x, _heard.Single()));
        Assert.Empty(Logged);
    }

    [Fact]
    public void Sequences_lie_in_sequences()
    {
        var inner = Tweens.Sequence().Append(Tweens.MoveLocalX(_thing, 10, 0.5f)).Append(Tweens.MoveLocalX(_thing, 0, 0.5f));
        var outer = Tweens.Sequence().Append(inner).Append(Tweens.MoveLocalY(_thing, 3, 0.5f));
        GameLoop.RunFor(0.5);
        Assert.Equal(10, _thing.LocalPosition.x, 0.1f);
        GameLoop.RunFor(1.1);
        Assert.Equal((new Vector3(0, 3, 0), false), (_thing.LocalPosition, outer.IsRunning));
    }

    [Fact]
    public void The_last_part_reaches_its_end_though_lengths_are_rounded()
    {
        Tweens.Sequence().AppendInterval(0.3f).Append(Tweens.MoveLocalX(_thing, 10, 0.1f).OnComplete(() => _heard.Add("there")));
        GameLoop.RunFor(0.5);
        Assert.Equal((10f, "there"), (_thing.LocalPosition.x, string.Join(' ', _heard)));
    }

    [Fact]
    public void A_call_may_end_its_own_sequence()
    {
        var sequence = Tweens.Sequence();
        sequence.AppendInterval(0.1f).AppendCallback(() =>
        {
            _heard.Add("call");
            sequence.Complete();
        }).Append(Tweens.MoveLocalX(_thing, 10, 5)).OnComplete(() => _heard.Add("done"));
        GameLoop.RunFor(0.2);
        Assert.Equal(["call", "done"], _heard);
        Assert.Equal(10, _thing.LocalPosition.x);
    }
}

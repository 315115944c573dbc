using Plume;

namespace Game.Tests.ui;

public class TweenToolsTests : GameTest
{
    private readonly SceneObject _thing;
    private int _called;

    public TweenToolsTests() => _thing = new("Thing");

    private void Call() => _called++;

    [Fact]
    public void What_is_ended_with_all_others_stays_where_it_is_and_says_nothing()
    {
        TweenTools.DOLocalMoveXCallback(_thing, 100, 1, null, Call, 1, isRecord: true);
        var sequence = TweenTools.NewSequence();
        sequence.Append(TweenTools.DOLocalMoveY(_thing, 100, 1));
        TweenTools.OnCompleteSequence(sequence, Call);
        var own = TweenTools.NewSequence();
        own.Append(TweenTools.DOLocalMoveZ(_thing, 100, 1));
        TweenTools.OnKillSequenceCallback(own, () => _called += 10);
        TweenTools.OnKillSequenceCallback(own, Call);
        GameLoop.RunFor(0.5);
        TweenTools.KillAll();
        GameLoop.RunFor(0.2);
        Assert.InRange(_thing.LocalPosition.x, 48, 52);
        Assert.InRange(_thing.LocalPosition.y, 40, 80);
        Assert.Equal(0, _called);
        // The tween still runs to its end, and calls back once.
        GameLoop.RunFor(1);
        Assert.Equal((100, 1), (_thing.LocalPosition.z, _called));
    }

    [Fact]
    public void A_tween_ended_alone_jumps_to_its_end()
    {
        TweenTools.KillTween(TweenTools.DoComplete(TweenTools.DOScaleCallback(_thing, 2, 1, () => _called += 10), Call));
        Assert.Equal((new Vector3(2, 2, 1), 1), (_thing.LocalScale, _called));
    }

    [Theory]
    [InlineData(0.01f, false)]
    [InlineData(0.02f, true)]
    public void What_fades_out_lets_the_pointer_through_at_once(float end, bool catches)
    {
        TweenTools.DOFade(_thing, end, 1);
        Assert.Equal(catches, _thing.Get<CanvasGroup>()!.CatchesPointer);
    }

    [Fact]
    public void An_image_fades_in_the_colour_that_is_asked_for()
    {
        var image = _thing.Add<Image>();
        image.Color = new Color(1, 0, 0, 1);
        TweenTools.DOFadeCallback(_thing, 0.5f, 0, 1, null, 0, false, "");
        Assert.Equal(Color.White.WithAlpha(0.5f), image.Color);
        Tweens.Kill(image);
        TweenTools.DOFadeCallback(_thing, 0.5f, 0, 1, null, 0, false, "no colour");
        Assert.Equal(new Color(0, 0, 0, 0.5f), image.Color);
    }

    [Fact]
    public void A_counting_text_tells_each_step_how_long_it_still_takes()
    {
        foreach (var name in new[] { "GuideManager", "LuaManager" })
            CBus.Instance.RegManager(name, name == "LuaManager" ? new LuaManager() : new GuideManager(), Enum_System.OperationType.None);
        var label = _thing.Add<Label>();
        var text = _thing.Add<UITxt>();
        var left = new List<float>();
        TweenTools.DoTextProgress(text, 0, 10, 0.5f, Call, left.Add, Call);
        GameLoop.RunFor(0.25);
        Assert.Equal("5.00", label.Text);
        Assert.Equal(0.25f, left[^1], 3);
        GameLoop.RunFor(1);
        Assert.Equal(("10.00", 2), (label.Text, _called));
        Assert.Equal(30, left.Count);
        Assert.Equal(0, left[^1], 3);
    }
}

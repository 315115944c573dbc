using Plume;

namespace Game.Tests.ui;

public class TweenToolsTests : GameTest
{
    private readonly SceneObject thing;
    private int called;

    public TweenToolsTests() => thing = new("Thing");

    private void Call() => called++;

    [Fact]
    public void What_is_ended_with_all_others_stays_where_it_is_and_says_nothing()
    {
        TweenTools.DOLocalMoveXCallback(thing, 100, 1, null, Call, 1, isRecord: true);
        var sequence = TweenTools.NewSequence();
        sequence.Append(TweenTools.DOLocalMoveY(thing, 100, 1));
        TweenTools.OnCompleteSequence(sequence, Call);
        var own = TweenTools.NewSequence();
        own.Append(TweenTools.DOLocalMoveZ(thing, 100, 1));
        TweenTools.OnKillSequenceCallback(own, Call);
        GameLoop.RunFor(0.5);
        TweenTools.KillAll();
        GameLoop.RunFor(0.2);
        Assert.InRange(thing.LocalPosition.x, 48, 52);
        Assert.InRange(thing.LocalPosition.y, 40, 80);
        Assert.Equal(0, called);
        // The tween still runs to its end, and calls back once.
        GameLoop.RunFor(1);
        Assert.Equal((100, 1), (thing.LocalPosition.z, called));
    }

    [Fact]
    public void A_tween_ended_alone_jumps_to_its_end()
    {
        TweenTools.KillTween(TweenTools.DoComplete(TweenTools.DOScaleCallback(thing, 2, 1, () => called += 10), Call));
        Assert.Equal((new Vector3(2, 2, 1), 1), (thing.LocalScale, called));
    }

    [Theory]
    [InlineData(0.01f, false)]
    [InlineData(0.02f, true)]
    public void What_fades_out_lets_the_pointer_through_at_once(float end, bool catches)
    {
        TweenTools.DOFade(thing, end, 1);
        Assert.Equal(catches, thing.Get<CanvasGroup>()!.CatchesPointer);
    }

    [Fact]
    public void An_image_fades_in_the_colour_that_is_asked_for()
    {
        var image = thing.Add<Image>();
        image.Color = new Color(1, 0, 0, 1);
        TweenTools.DOFadeCallback(thing, 0.5f, 0, 1, null, 0, false, "");
        Assert.Equal(Color.White.WithAlpha(0.5f), image.Color);
        Tweens.Kill(image);
        TweenTools.DOFadeCallback(thing, 0.5f, 0, 1, null, 0, false, "no colour");
        Assert.Equal(new Color(0, 0, 0, 0.5f), image.Color);
    }

    [Fact]
    public void A_counting_text_tells_each_step_how_long_it_still_takes()
    {
        foreach (var name in new[] { "GuideManager", "LuaManager" })
            CBus.Instance.RegManager(name, name == "LuaManager" ? new LuaManager() : new GuideManager(), Enum_System.OperationType.None);
        var label = thing.Add<Label>();
        var text = thing.Add<UITxt>();
        var left = new List<float>();
        TweenTools.DoTextProgress(text, 0, 10, 0.5f, Call, left.Add, Call);
        GameLoop.RunFor(0.25);
        Assert.Equal("5.00", label.Text);
        Assert.Equal(0.25f, left[^1], 3);
        GameLoop.RunFor(1);
        Assert.Equal(("10.00", 2), (label.Text, called));
        Assert.Equal(30, left.Count);
        Assert.Equal(0, left[^1], 3);
    }
}

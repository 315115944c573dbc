namespace Game.Tests.app;

public class OEFTests : GameTest
{
    private readonly List<string> _heard = [];

    private static OEF Frame => OEF.Instance;

    private Action Say(string text) => () => _heard.Add(text);

    private string Step()
    {
        _heard.Clear();
        Frame.Update();
        return string.Join(" ", _heard);
    }

    [Fact]
    public void Lists_run_in_their_order_and_pauses_stop_two_of_them()
    {
        Frame.AddCantPauseLink("c", Say("always"));
        Frame.AddUnscalable("b", Say("once"));
        Frame.Add("a", Say("scaled"));
        Frame.Add("a", Say("ignored"));
        GameSetting.Instance.processSpeed = 2;
        Assert.Equal("scaled scaled once always", Step());
        Frame.isEffectPause = true;
        Assert.Equal("always", Step());
        Frame.isEffectPause = false;
        GameSetting.Instance.processSpeed = 0;
        Assert.Equal("once always", Step());
        Assert.Equal(3, Frame.currentFrame);
    }

    [Fact]
    public void Owners_may_come_and_go_while_a_list_runs()
    {
        object first = "first", second = "second", third = "third";
        Frame.Add(first, () =>
        {
            _heard.Add("first");
            Frame.Remove(first);
            Frame.Remove(second);
            Frame.Add(third, Say("third"));
            Frame.Add(second, Say("again"));
        });
        Frame.Add(second, Say("second"));
        Assert.Equal("first third again", Step());
        Assert.Equal("third again", Step());
    }

    [Fact]
    public void What_the_last_default_action_appends_waits_for_the_next_step()
    {
        Frame.AddUnscalable("a", () => Frame.AddUnscalable("b", Say("b")));
        Assert.Equal("", Step());
        Assert.Equal("b", Step());
    }

    [Fact]
    public void Delayed_calls_count_passes()
    {
        Frame.DelayCall(2, Say("called"));
        Assert.Equal(["", "", "called", ""], [Step(), Step(), Step(), Step()]);
        GameSetting.Instance.processSpeed = 3;
        Frame.DelayCall(2, Say("faster"));
        Assert.Equal("faster", Step());
    }

    [Fact]
    public void A_failing_action_is_named_and_ends_the_step()
    {
        var owner = new object();
        Frame.Add(owner, () => throw new InvalidOperationException("no oil"));
        Assert.Throws<InvalidOperationException>(Frame.Update);
        Assert.Same(owner, Frame.GetCurrentTarget());
        Assert.Equal(0, Frame.currentFrame);
    }

    [Fact]
    public void Clearing_ends_the_running_pass()
    {
        Frame.Add("a", () =>
        {
            _heard.Add("a");
            Frame.Clear();
        });
        Frame.Add("b", Say("b"));
        Frame.AddCantPauseLink("c", Say("c"));
        Assert.Equal("a", Step());
        Assert.Equal("", Step());
    }
}

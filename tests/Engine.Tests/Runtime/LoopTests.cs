using System.Collections;

namespace Engine.Tests.Runtime;

public class LoopTests : EngineTest
{
    private sealed class Counter : Component
    {
        public int Steps, Frames, StepPresses, FramePresses;
        protected internal override void OnFixedStep()
        {
            Steps++;
            StepPresses += Input.ButtonPressed() ? 1 : 0;
        }

        protected internal override void OnFrame()
        {
            Frames++;
            FramePresses += Input.ButtonPressed() ? 1 : 0;
        }
    }

    private sealed class Follower : Component
    {
        public Vector2 Way;
        public float Turned;

        protected internal override void OnFixedStep()
        {
            Way += Input.PointerDelta;
            Turned += Input.Wheel;
        }
    }

    [Theory]
    [InlineData(1 / 60.0, 60, 60)]
    [InlineData(1 / 59.9, 60, 60)]
    [InlineData(1 / 30.0, 30, 60)]
    [InlineData(1 / 144.0, 144, 60)]
    public void Sixty_steps_a_second_at_every_frame_rate(double frame, int frames, int steps)
    {
        var counter = new SceneObject().Add<Counter>();
        for (var index = 0; index < frames; index++)
            GameLoop.Frame(frame);
        Assert.Equal((frames, steps), (counter.Frames, counter.Steps));
    }

    [Fact]
    public void At_thirty_frames_a_second_each_has_two_steps()
    {
        var counter = new SceneObject().Add<Counter>();
        for (var frame = 1; frame <= 10; frame++)
        {
            GameLoop.Frame(frame % 2 == 0 ? 0.034 : 0.0325);
            Assert.Equal(frame * 2, counter.Steps);
        }
    }

    [Fact]
    public void A_long_frame_is_caught_up_only_so_far()
    {
        var counter = new SceneObject().Add<Counter>();
        GameLoop.Frame(10);
        Assert.Equal(5, counter.Steps);
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(0.95f, 57)]
    [InlineData(2, 120)]
    public void The_time_scale_changes_steps_and_not_frames(float scale, int steps)
    {
        var counter = new SceneObject().Add<Counter>();
        Clock.Scale = scale;
        GameLoop.RunFor(1);
        Assert.Equal((60, steps), (counter.Frames, counter.Steps));
    }

    [Theory]
    [InlineData(1 / 240.0)]
    [InlineData(1 / 20.0)]
    public void A_press_is_seen_by_exactly_one_step_and_one_frame(double frame)
    {
        var counter = new SceneObject().Add<Counter>();
        GameLoop.Frame(0);
        Input.SetButton(0, true);
        for (var index = 0; index < 20; index++)
            GameLoop.Frame(frame);
        Assert.Equal((1, 1), (counter.StepPresses, counter.FramePresses));
    }

    [Theory]
    [InlineData(1 / 240.0)]
    [InlineData(1 / 20.0)]
    public void Steps_learn_of_all_that_the_pointer_and_the_wheel_did(double frame)
    {
        var hand = new SceneObject().Add<Follower>();
        GameLoop.Frame(0);
        for (var index = 1; index <= 20; index++)
        {
            Input.MovePointer(index, 2 * index);
            Input.TurnWheel(1);
            GameLoop.Frame(frame);
        }
        GameLoop.Frame(1 / 60.0);
        Assert.Equal((20, 40, 20), (hand.Way.x, hand.Way.y, hand.Turned));
    }

    [Fact]
    public void A_routine_runs_at_once_to_its_first_wait_and_ends_with_its_host()
    {
        var heard = new List<string>();
        var host = new SceneObject().Add<Counter>();

        IEnumerator Inner()
        {
            heard.Add("inner");
            yield return null;
            heard.Add("inner end");
        }

        IEnumerator Outer()
        {
            try
            {
                heard.Add("first");
                yield return Wait.For(0.5f);
                heard.Add("waited");
                yield return Inner();
                heard.Add("after inner");
                yield return Wait.For(100);
            }
            finally
            {
                heard.Add("disposed");
            }
        }

        host.StartRoutine(Outer());
        Assert.Equal(["first"], heard);
        GameLoop.RunFor(0.4);
        Assert.Single(heard);
        GameLoop.RunFor(0.2);
        Assert.Equal(["first", "waited", "inner", "inner end", "after inner"], heard);
        host.Owner.SetActive(false);
        Assert.Equal("disposed", heard[^1]);
        Assert.Null(host.StartRoutine(Inner()));
    }

    [Fact]
    public void A_failing_routine_is_logged_and_disposed()
    {
        IEnumerator Fails()
        {
            yield return null;
            throw new InvalidOperationException("oil is out");
        }

        var routine = new SceneObject().Add<Counter>().StartRoutine(Fails());
        GameLoop.Frame(0);
        Assert.True(routine!.IsDone);
        Assert.Contains("oil is out", Assert.Single(Logged));
    }

    [Fact]
    public void Messages_of_other_threads_are_heard_on_the_main_thread()
    {
        var thread = 0;
        Log.Received += (_, _, _) => thread = Environment.CurrentManagedThreadId;
        var writer = new Thread(() => Log.Error("from afar"));
        writer.Start();
        writer.Join();
        Assert.Empty(Logged);
        GameLoop.Frame(0);
        Assert.Equal(["Error: from afar"], Logged);
        Assert.Equal(Environment.CurrentManagedThreadId, thread);
    }

    [Fact]
    public void Waves_move_on_evenly_for_weeks()
    {
        for (var hour = 0; hour < 14 * 24; hour++)
        {
            GameLoop.Frame(3600 + Clock.Step);
            Assert.Equal(Math.Sin(Clock.Now * 7.3), Math.Sin(Clock.Flow * 7.3), 0.01);
        }
    }
}

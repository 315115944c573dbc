namespace Engine.Tests.Timelines;

/// <summary>Writes down when it begins, plays and ends.</summary>
public sealed class SayClip : TimelineClip
{
    public static readonly List<string> Heard = [];

    public string Word { get; set; } = "";

    protected override void OnBegin() => Heard.Add($"{Target!.Name}: {Word}");

    protected override void OnPlay(float time) => Target!.LocalPosition = new(time, 0, 0);

    protected override void OnEnd() => Heard.Add("...");
}

public sealed class TimelineTests : EngineTest
{
    public TimelineTests()
    {
        ComponentTypes.Register(typeof(SayClip).Assembly);
        SayClip.Heard.Clear();
    }

    private static TimelineDirector Make(string settings = "") => Template.Read($"""
        <Object name="Farewell">
          <TimelineDirector {settings} />
          <SayClip on="Wren" from="0.5" to="1" word="Goodbye" />
          <SayClip on="Moth" from="1" to="2" word="Write soon" />
          <ActiveClip on="Moth" from="0.9" to="3" />
          <Object name="Wren" />
          <Object name="Moth" active="false" />
        </Object>
        """, "farewell.xml", (_, _) => null).Instantiate().Get<TimelineDirector>()!;

    [Fact]
    public void Clips_play_in_their_time_and_the_scene_ends_with_the_last()
    {
        var director = Make();
        var moth = director.Owner.Find("Moth")!;
        Assert.Equal((3f, true, false), (director.Duration, director.IsStarted, moth.Active));
        GameLoop.RunFor(1.5);
        Assert.Equal(["Wren: Goodbye", "...", "Moth: Write soon"], SayClip.Heard);
        Assert.Equal(0.5f, moth.LocalPosition.x, 0.02f);
        Assert.True(moth.Active);
        director.Speed = 10;
        GameLoop.RunFor(0.2);
        Assert.Equal((false, false, 4), (director.IsStarted, moth.Active, SayClip.Heard.Count));
    }

    [Fact]
    public void A_loop_begins_again_and_hiding_the_scene_ends_its_clips()
    {
        var director = Make("isLoop='true'");
        GameLoop.RunFor(3.6);
        Assert.Equal(["Wren: Goodbye", "...", "Moth: Write soon", "...", "Wren: Goodbye"], SayClip.Heard);
        director.Owner.SetActive(false);
        Assert.Equal("...", SayClip.Heard[^1]);
        director.Owner.SetActive(true);
        GameLoop.RunFor(0.1);
        Assert.Equal(0.1f, director.Time, 0.02f);
    }

    [Fact]
    public void Another_template_of_clips_plays_on_the_same_objects()
    {
        var director = Make();
        director.Source = Template.Read("<Object><SayClip on='Wren' to='0.5' word='Wait' /></Object>", "wait.xml", (_, _) => null);
        director.Play();
        GameLoop.RunFor(0.1);
        Assert.Equal(["Wren: Wait"], SayClip.Heard);
    }

    [Fact]
    public void Animations_follow_the_clock_of_the_scene_also_on_a_new_actor()
    {
        var stage = new SceneObject("stage");
        var door = new SceneObject("Door", stage);
        door.Add<Animator>().Source = new TextAsset("""{ "states": { "shut": { "length": 1 }, "open": { "length": 2, "tracks": { "": { "position": [[0, "0 0 0", "line"], [2, "20 0 0"]] } } } } }"""u8.ToArray());
        var actor = new SceneObject("Wren", stage).Add<SkeletonRenderer>();
        actor.Data = Actor();
        var (opens, walks) = (stage.Add<AnimatorClip>(), stage.Add<SkeletonClip>());
        (opens.On, opens.From, opens.To, opens.Plays) = ("Door", 1, 3, "open");
        (walks.On, walks.To, walks.Plays) = ("Wren", 3, "walk");
        var director = stage.Add<TimelineDirector>();
        director.Advance(2.25f);
        Assert.Equal((12.5f, 0.25f), (door.LocalPosition.x, actor.Skeleton!.Time));
        actor.Data = Actor();
        director.Advance(0.25f);
        Assert.Equal((15f, 0.5f), (door.LocalPosition.x, actor.Skeleton!.Time));

        static SkeletonData Actor() => SkeletonData.Read("""{ "bones": [{ "name": "zero" }], "parts": {}, "slots": [], "animations": { "walk": { "length": 1 } } }""", "wren", _ => null);
    }
}

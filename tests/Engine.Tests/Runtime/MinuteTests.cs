using System.Collections;

namespace Engine.Tests.Runtime;

/// <summary>Walks to and fro with a lamp: a second's rest, then half a second's way.</summary>
public sealed class Keeper : Component
{
    public SceneObject? Lamp { get; set; }

    /// <summary>Called in every frame.</summary>
    public Action? Watch { get; set; }

    public int Ways { get; private set; }

    protected internal override void OnStarted() => StartRoutine(Walk());

    protected internal override void OnFrame() => Watch?.Invoke();

    private IEnumerator Walk()
    {
        while (true)
        {
            yield return Wait.For(1);
            yield return Tweens.MoveLocalX(Lamp!, Ways % 2 == 0 ? 100 : 0, 0.5f).SetEase(Ease.Linear);
            Ways++;
        }
    }
}

/// <summary>A small scene in which everything plays together for a minute of game time.</summary>
public sealed class MinuteTests : EngineTest
{
    private const string Platform = """
        <Object name="Platform">
          <Canvas />
          <Keeper lamp="Lamp" />
          <Object name="Lamp" position="0 40" />
          <Object name="Bell" rect="left bottom 100 100 200 80">
            <Image />
            <Button />
            <Object name="Count" rect="fill"><Label text="0" catchesPointer="false" /></Object>
          </Object>
        </Object>
        """;

    private const string Script = """
        local rings, farthest = 0, 0
        local count = platform:Find("Bell/Count"):Get(CS.Engine.Label)
        platform:Find("Bell"):Get(CS.Engine.Button).Clicked:Add(function()
          rings = rings + 1
          count.Text = "rung " .. rings
        end)
        function Step()
          farthest = math.max(farthest, platform:Find("Lamp").LocalPosition.x)
        end
        function Farthest() return farthest end
        """;

    [Fact]
    public void A_scene_lives_through_a_minute_without_a_window()
    {
        ComponentTypes.Register(typeof(Keeper).Assembly);
        var (first, second) = (Play(), Play());
        // Each way takes one frame longer than its time, since the keeper continues in the frame after the lamp's arrival.
        Assert.Equal("3600 steps, 39 ways, at 100, farthest 100, rung 60", first[^1]);
        Assert.Equal(60, first.Distinct().Count());
        Assert.Equal(first, second);
    }

    /// <summary>Rings the bell once a second and tells after each how things stand.</summary>
    private List<string> Play()
    {
        GameLoop.Reset();
        Log.Received += (text, _, _) => Assert.Fail(text);
        var template = Template.Read(Platform, "platform.xml", (_, _) => null);
        World.Register(new("Station", () => template.Instantiate()));
        World.Load("Station");
        GameLoop.Frame(0);
        var platform = World.Find("Platform(Clone)")!;
        using var lua = new LuaEnvironment();
        lua.Set("platform", platform);
        lua.Run(Script);
        var (keeper, farthest) = (platform.Get<Keeper>()!, lua.Get<Func<float>>("Farthest")!);
        keeper.Watch = lua.Get<Action>("Step");
        Hand.MoveTo(platform.Find("Bell")!);
        var told = new List<string>();
        for (var second = 1; second <= 60; second++)
        {
            Hand.Click();
            GameLoop.RunFor(second - Clock.Now);
            told.Add(FormattableString.Invariant($"{Clock.StepCount} steps, {keeper.Ways} ways, at {platform.Find("Lamp")!.LocalPosition.x:0.###}, farthest {farthest():0.###}, {platform.Find("Bell/Count")!.Get<Label>()!.Text}"));
        }
        return told;
    }
}

using System.Text;

namespace Engine.Tests.Animation;

public class AnimatorTests : EngineTest
{
    private const string Door = """
        { "states": {
            "idle": { "length": 1, "loop": true, "next": [{ "to": "open", "if": "isOpen" }], "events": [[0.5, "Knock"]] },
            "open": { "length": 0.5, "speed": 0.5,
              "tracks": {
                "": { "scale": [[0, 1, "line"], [0.5, 2]], "Bell.Rings": [[0, 1, "line"], [0.5, 4]], "Bell.Tone": [[0, "High"], [0.25, "Low"]] },
                "Leaf/Knob": { "rotation": [[0, 0, "line"], [0.5, 720]], "active": [[0, true], [0.4, false]], "position": [[0, "1 2 0"]] },
                "Gone": { "position": [[0, 0]] }, "Leaf": { "Bell.Size": [[0, 1]] } },
              "events": [[0, "Say", "creak"]],
              "next": [{ "to": "idle", "ifNot": "isOpen", "at": 1 }] } },
          "always": [{ "to": "open", "if": "burst" }] }
        """;

    private readonly Animator animator;
    private readonly Bell bell;
    private readonly SceneObject knob;

    public AnimatorTests()
    {
        var door = new SceneObject("door");
        knob = new("Knob", new SceneObject("Leaf", door));
        bell = door.Add<Bell>();
        animator = door.Add<Animator>();
        ComponentTypes.Register(typeof(Bell).Assembly);
        animator.Source = Text(Door);
    }

    [Fact]
    public void Tracks_move_properties_and_events_call_methods_by_name()
    {
        animator.Play("open");
        animator.Advance(0);
        Assert.Equal("creak", bell.Said);
        animator.Advance(0.5f);
        Assert.Equal((0.5f, 1.5f, 2, BellTone.Low), (animator.NormalizedTime, animator.Owner.LocalScale.x, bell.Rings, bell.Tone));
        Assert.Equal(new Vector3(1, 2, 0), knob.LocalPosition);
        animator.SetBool("isOpen", true);
        animator.Advance(1);
        Assert.Equal((1.5f, 2f, false), (animator.NormalizedTime, animator.Owner.LocalScale.x, knob.ActiveSelf));
        Assert.Equal(
            ["Warning: Animation 'door.json', state 'open', on 'door': 'Gone' position: there is no object 'Gone'",
             "Warning: Animation 'door.json', state 'open', on 'door': 'Leaf' Bell.Size: there is no such property"], Logged);
    }

    [Fact]
    public void A_state_goes_on_when_it_is_played_again_and_unknown_names_change_nothing()
    {
        animator.Advance(0.25f);
        animator.Play("idle");
        animator.Play("dance");
        Assert.Equal(("idle", 0.25f), (animator.StateName, animator.NormalizedTime));
        animator.PlayFromStart("idle");
        Assert.Equal(0, animator.NormalizedTime);
        animator.Advance(3.6f);
        Assert.Equal((3.6f, 4), (animator.NormalizedTime, bell.Knocks));
    }

    [Fact]
    public void Switches_and_triggers_lead_from_state_to_state()
    {
        animator.SetBool("isOpen", true);
        animator.Advance(0.1f);
        Assert.Equal("open", animator.StateName);
        animator.Advance(2);
        animator.SetTrigger("burst");
        animator.Advance(0);
        Assert.Equal(("open", 0f), (animator.StateName, animator.NormalizedTime));
        animator.SetBool("isOpen", false);
        animator.Advance(0.9f);
        Assert.Equal("open", animator.StateName);
        animator.Advance(0.2f);
        Assert.Equal("idle", animator.StateName);
    }

    [Fact]
    public void Frames_advance_it_in_game_time_or_real_time_and_another_set_takes_over_by_name()
    {
        Clock.Scale = 0;
        GameLoop.RunFor(0.5);
        Assert.Equal(0, animator.NormalizedTime);
        animator.IsUnscaled = true;
        GameLoop.RunFor(0.25);
        Assert.Equal(0.25f, animator.NormalizedTime, 0.001f);
        animator.Source = Text("""{ "states": { "away": { "length": 1 }, "idle": { "length": 0.5 } } }""");
        Assert.Equal(("idle", 0.5f), (animator.StateName, MathF.Round(animator.NormalizedTime, 3)));
        animator.Source = Text("""{ "states": { "idle": { "length": 0 } } }""");
        Assert.Equal("Error: Animation 'door.json' can't be read: animation, state 'idle': its length must be more than 0", Logged.Single());
        GameLoop.RunFor(0.1);
        Assert.Null(animator.StateName);
    }

    private static TextAsset Text(string text) => new(Encoding.UTF8.GetBytes(text)) { Name = "door.json" };
}

public enum BellTone { High, Low }

public sealed class Bell : Component
{
    public int Rings { get; set; }
    public BellTone Tone { get; set; }
    public int Knocks { get; private set; }
    public string Said { get; private set; } = "";

    public void Knock() => Knocks++;

    public void Say(string word) => Said = word;
}

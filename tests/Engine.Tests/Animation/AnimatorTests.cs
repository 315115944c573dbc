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

    private readonly Animator _animator;
    private readonly Bell _bell;
    private readonly SceneObject _knob;

    public AnimatorTests()
    {
        var door = new SceneObject("door");
        _knob = new("Knob", new SceneObject("Leaf", door));
        _bell = door.Add<Bell>();
        _animator = door.Add<Animator>();
        ComponentTypes.Register(typeof(Bell).Assembly);
        _animator.Source = Text(Door);
    }

    [Fact]
    public void Tracks_move_properties_and_events_call_methods_by_name()
    {
        _animator.Play("open");
        _animator.Advance(0);
        Assert.Equal("creak", _bell.Said);
        _animator.Advance(0.5f);
        Assert.Equal((0.5f, 1.5f, 2, BellTone.Low), (_animator.NormalizedTime, _animator.Owner.LocalScale.x, _bell.Rings, _bell.Tone));
        Assert.Equal(new Vector3(1, 2, 0), _knob.LocalPosition);
        _animator.SetBool("isOpen", true);
        _animator.Advance(1);
        Assert.Equal((1.5f, 2f, false), (_animator.NormalizedTime, _animator.Owner.LocalScale.x, _knob.ActiveSelf));
        Assert.Equal(
            ["Warning: Animation 'door.json', state 'open', on 'door': 'Gone' position: there is no object 'Gone'",
             "Warning: Animation 'door.json', state 'open', on 'door': 'Leaf' Bell.Size: there is no such property"], Logged);
    }

    [Fact]
    public void A_state_goes_on_when_it_is_played_again_and_unknown_names_change_nothing()
    {
        _animator.Advance(0.25f);
        _animator.Play("idle");
        _animator.Play("dance");
        Assert.Equal(("idle", 0.25f), (_animator.StateName, _animator.NormalizedTime));
        _animator.PlayFromStart("idle");
        Assert.Equal(0, _animator.NormalizedTime);
        _animator.Advance(3.6f);
        Assert.Equal((3.6f, 4), (_animator.NormalizedTime, _bell.Knocks));
    }

    [Fact]
    public void Switches_and_triggers_lead_from_state_to_state()
    {
        _animator.SetBool("isOpen", true);
        _animator.Advance(0.1f);
        Assert.Equal("open", _animator.StateName);
        _animator.Advance(2);
        _animator.SetTrigger("burst");
        _animator.Advance(0);
        Assert.Equal(("open", 0f), (_animator.StateName, _animator.NormalizedTime));
        _animator.SetBool("isOpen", false);
        _animator.Advance(0.9f);
        Assert.Equal("open", _animator.StateName);
        _animator.Advance(0.2f);
        Assert.Equal("idle", _animator.StateName);
    }

    [Fact]
    public void Frames_advance_it_in_game_time_or_real_time_and_another_set_takes_over_by_name()
    {
        Clock.Scale = 0;
        GameLoop.RunFor(0.5);
        Assert.Equal(0, _animator.NormalizedTime);
        _animator.IsUnscaled = true;
        GameLoop.RunFor(0.25);
        Assert.Equal(0.25f, _animator.NormalizedTime, 0.001f);
        _animator.Source = Text("""{ "states": { "away": { "length": 1 }, "idle": { "length": 0.5 } } }""");
        Assert.Equal(("idle", 0.5f), (_animator.StateName, MathF.Round(_animator.NormalizedTime, 3)));
        _animator.Source = Text("""{ "states": { "idle": { "length": 0 } } }""");
        Assert.Equal("Error: Animation 'door.json' can't be read: animation, state 'idle': its length must be more than 0", Logged.Single());
        GameLoop.RunFor(0.1);
        Assert.Null(_animator.StateName);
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

namespace Engine.Tests.Templates;

public enum Mood { Calm, Bright }

public sealed class Curve
{
    public float[] Values { get; set; } = [];

    public static Curve Parse(string text) => new() { Values = [.. text.Split(' ').Select(part => float.Parse(part, System.Globalization.CultureInfo.InvariantCulture))] };

    public override string ToString() => string.Join(' ', Values);
}

public class Choice
{
    public string Text { get; set; } = "";
    public Color Colour { get; set; } = Color.White;
    public Lantern? Shows { get; set; }
}

public sealed class LongChoice : Choice
{
    public int Lines { get; set; }
}

public sealed class Service : IShared;

/// <summary>A component with a setting of every kind.</summary>
public sealed class Lantern : Component, IWaitable
{
    public static readonly List<string> Heard = [];

    // Unlike a running operation, a component that can be waited for is referred to by templates.
    bool IWaitable.IsDone => Glow == 0;

    public string label = "";
    public float Glow { get; set; }
    public int? Wick { get; set; }
    public Mood Mood { get; set; }
    public Vector2 Size { get; set; }
    public Sprite? Picture { get; set; }
    public Lantern? Next { get; set; }
    public SceneObject? Hook { get; set; }
    public List<SceneObject> Chain { get; set; } = [];
    public List<Choice> Choices { get; } = [];
    public Choice Best { get; set; } = new();
    public Curve? Flicker { get; set; }
    public List<float> Levels { get; set; } = [];
    public Action? Pressed { get; set; }
    public Service? Service { get; set; }

    protected internal override void OnCreated() => Heard.Add($"{Name} created {Owner.ChildCount} {Next?.Name}");

    protected internal override void OnEnabled() => Heard.Add($"{Name} enabled");
}

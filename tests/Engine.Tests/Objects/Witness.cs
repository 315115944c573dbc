namespace Engine.Tests.Objects;

/// <summary>Writes down which of its callbacks ran.</summary>
public sealed class Witness : Component
{
    public static readonly List<string> Heard = [];

    public string? FailsIn { get; set; }

    protected internal override void OnCreated() => Hear("created");
    protected internal override void OnEnabled() => Hear("enabled");
    protected internal override void OnStarted() => Hear("started");
    protected internal override void OnFixedStep() => Hear("step");
    protected internal override void OnFrame() => Hear("frame");
    protected internal override void OnPause(bool paused) => Hear(paused ? "paused" : "back");

    protected internal override void OnFocusLost() => Hear("left alone");

    protected internal override void OnQuit() => Hear("quitting");

    protected internal override void OnDisabled() => Hear("disabled");
    protected internal override void OnDestroyed() => Hear("destroyed");

    private void Hear(string what)
    {
        Heard.Add($"{Name} {what}");
        if (FailsIn == what)
            throw new InvalidOperationException($"{Name} fails");
    }

    public static string Take()
    {
        var heard = string.Join(", ", Heard);
        Heard.Clear();
        return heard;
    }
}

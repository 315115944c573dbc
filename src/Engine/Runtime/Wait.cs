namespace Engine;

/// <summary>The waits that routines yield besides null, operations and other routines.</summary>
public sealed class Wait
{
    private Wait(float seconds) => Seconds = seconds;

    /// <summary>Until everything else of this frame has run.</summary>
    public static Wait ForFrameEnd { get; } = new(-1);

    internal float Seconds { get; }

    /// <summary>For an amount of game time.</summary>
    public static Wait For(float seconds) => new(Math.Max(0, seconds));
}

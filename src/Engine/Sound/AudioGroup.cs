namespace Engine;

/// <summary>A set of sounds with one volume: music, places, effects.</summary>
public sealed class AudioGroup(string name, AudioGroup? parent = null)
{
    private const float SecondsDown = 0.25f;
    private const float SecondsBack = 0.8f;
    private const float SecondsHeld = 0.4f;

    private readonly List<(AudioGroup By, float Gain)> lowered = [];
    private volatile float volume = 1;
    private volatile float slider = 1;
    private volatile float duck = 1;
    private float duckTarget = 1;
    private float duckSpeed;
    private float yielded = 1;
    private float quiet = SecondsHeld;

    public string Name { get; } = name;

    public AudioGroup? Parent { get; } = parent;

    /// <summary>The group's own level in dB.</summary>
    public float Decibels { get => ToDecibels(volume); set => volume = FromDecibels(value); }

    /// <summary>The player's slider, 0 to 100: half way is −12 dB, the left end is silence.</summary>
    public float Percent
    {
        get => MathF.Sqrt(slider) * 100;
        set => slider = MathF.Pow(Math.Clamp(value, 0, 100) / 100, 2);
    }

    /// <summary>Frequencies above this many Hz are cut; 0 lets everything through.</summary>
    public float LowPass { get; set; }

    /// <summary>How the group sounds through walls: the highest frequency that passes in Hz, and by how many dB it is quieter.</summary>
    public (float LowPass, float Decibels) BehindWalls { get; set; }

    /// <summary>How many of its sounds may play at once; a further one stops the oldest. 0 sets no limit.</summary>
    public int Most { get; set; }

    public float Gain => volume * slider * duck * yielded * (Parent?.Gain ?? 1);

    /// <summary>Whether any of its sounds is heard; the short gaps between words or letters don't count.</summary>
    internal bool IsHeard => quiet < SecondsHeld;

    /// <summary>Lowers the group by so many dB, or brings it back with 0, over some seconds.</summary>
    public void Duck(float decibels, float seconds)
    {
        duckTarget = FromDecibels(-Math.Abs(decibels));
        duckSpeed = Math.Abs(duckTarget - duck) / Math.Max(seconds, 0.001f);
    }

    /// <summary>Lowers the group by so many dB whenever another one sounds.</summary>
    public void YieldTo(AudioGroup other, float decibels) => lowered.Add((other, FromDecibels(-Math.Abs(decibels))));

    public static float FromDecibels(float decibels) => decibels <= -80 ? 0 : MathF.Pow(10, decibels / 20);

    public static float ToDecibels(float gain) => gain <= 0.0001f ? -80 : 20 * MathF.Log10(gain);

    internal void Listen(bool sounds, float seconds) => quiet = sounds ? 0 : quiet + seconds;

    internal bool Holds(AudioGroup? group)
    {
        while (group is not null && group != this)
            group = group.Parent;
        return group is not null;
    }

    internal void Advance(float seconds)
    {
        duck = Approach(duck, duckTarget, duckSpeed * seconds);
        var wanted = 1f;
        foreach (var (by, gain) in lowered)
            if (by.IsHeard)
                wanted = Math.Min(wanted, gain);
        yielded = Approach(yielded, wanted, seconds / (wanted < yielded ? SecondsDown : SecondsBack));
    }

    private static float Approach(float value, float target, float step) =>
        value < target ? Math.Min(target, value + step) : Math.Max(target, value - step);
}

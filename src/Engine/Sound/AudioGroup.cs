namespace Engine;

/// <summary>A set of sounds with one volume: music, places, effects.</summary>
public sealed class AudioGroup(string name, AudioGroup? parent = null)
{
    private volatile float volume = 1;
    private volatile float slider = 1;
    private volatile float duck = 1;
    private float duckTarget = 1;
    private float duckSpeed;

    public string Name { get; } = name;

    public AudioGroup? Parent { get; } = parent;

    /// <summary>The group's own level in dB.</summary>
    public float Decibels { get => ToDecibels(volume); set => volume = FromDecibels(value); }

    /// <summary>What the player's slider says, 0 to 100: half way is −12 dB, the left end is silence.</summary>
    public float Percent
    {
        get => MathF.Sqrt(slider) * 100;
        set => slider = MathF.Pow(Math.Clamp(value, 0, 100) / 100, 2);
    }

    /// <summary>Above this many Hz the group loses its sound; 0 lets everything through.</summary>
    public float LowPass { get; set; }

    public float Gain => volume * slider * duck * (Parent?.Gain ?? 1);

    /// <summary>Lowers the group by so many dB, or brings it back with 0, over some seconds.</summary>
    public void Duck(float decibels, float seconds)
    {
        duckTarget = FromDecibels(-Math.Abs(decibels));
        duckSpeed = Math.Abs(duckTarget - duck) / Math.Max(seconds, 0.001f);
    }

    public static float FromDecibels(float decibels) => decibels <= -80 ? 0 : MathF.Pow(10, decibels / 20);

    public static float ToDecibels(float gain) => gain <= 0.0001f ? -80 : 20 * MathF.Log10(gain);

    internal void Advance(float seconds)
    {
        if (duck != duckTarget)
            duck = duck < duckTarget ? Math.Min(duckTarget, duck + duckSpeed * seconds) : Math.Max(duckTarget, duck - duckSpeed * seconds);
    }
}

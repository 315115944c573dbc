namespace Engine;

/// <summary>A set of sounds with one volume: music, places, effects.</summary>
public sealed class AudioGroup(string name, AudioGroup? parent = null)
{
    private const float SecondsDown = 0.25f;
    private const float SecondsBack = 0.8f;
    private const float SecondsHeld = 0.4f;

    private readonly List<(AudioGroup By, float Gain)> _duckedBy = [];
    private volatile float _volume = 1;
    private volatile float _slider = 1;
    private volatile float _duck = 1;
    private float _duckTarget = 1;
    private float _duckSpeed;
    private float _yieldGain = 1;
    private float _crowdGain = 1;
    private float _silentSeconds = SecondsHeld;

    public string Name { get; } = name;

    public AudioGroup? Parent { get; } = parent;

    /// <summary>The group's own level in dB.</summary>
    public float Decibels { get => ToDecibels(_volume); set => _volume = FromDecibels(value); }

    /// <summary>The player's volume slider, 0 to 100: 50 is −12 dB, 0 is silence.</summary>
    public float Percent
    {
        get => MathF.Sqrt(_slider) * 100;
        set => _slider = MathF.Pow(Math.Clamp(value, 0, 100) / 100, 2);
    }

    /// <summary>The cut-off frequency of a low-pass filter in Hz; 0 disables it.</summary>
    public float LowPass { get; set; }

    /// <summary>The muffled sound of the group when the listener is indoors: the cut-off frequency in Hz, and the reduction in dB.</summary>
    public (float LowPass, float Decibels) BehindWalls { get; set; }

    /// <summary>The maximum number of simultaneous sounds; a further one stops the oldest. 0 sets no limit.</summary>
    public int Most { get; set; }

    /// <summary>The number of sounds that play at full level; with more, each is quieter, so that the loudness stays about the same. 0 sets no limit.</summary>
    public int Crowd { get; set; }

    public float Gain => _volume * _slider * _duck * _yieldGain * (Parent?.Gain ?? 1);

    /// <summary>Whether it has played a sound within the last moments; short gaps between words or letters don't count.</summary>
    internal bool IsHeard => _silentSeconds < SecondsHeld;

    /// <summary>Lowers the group by a number of dB, or restores it with 0, over a number of seconds.</summary>
    public void Duck(float decibels, float seconds)
    {
        _duckTarget = FromDecibels(-Math.Abs(decibels));
        _duckSpeed = Math.Abs(_duckTarget - _duck) / Math.Max(seconds, 0.001f);
    }

    /// <summary>Lowers the group by a number of dB while another one plays.</summary>
    public void YieldTo(AudioGroup other, float decibels) => _duckedBy.Add((other, FromDecibels(-Math.Abs(decibels))));

    public static float FromDecibels(float decibels) => decibels <= -80 ? 0 : MathF.Pow(10, decibels / 20);

    public static float ToDecibels(float gain) => gain <= 0.0001f ? -80 : 20 * MathF.Log10(gain);

    /// <param name="sounds">The number of playing sounds.</param>
    internal void Listen(int sounds, float seconds)
    {
        _silentSeconds = sounds > 0 ? 0 : _silentSeconds + seconds;
        _crowdGain = Crowd > 0 && sounds > Crowd ? MathF.Sqrt((float)Crowd / sounds) : 1;
    }

    internal bool Holds(AudioGroup? group)
    {
        while (group is not null && group != this)
            group = group.Parent;
        return group is not null;
    }

    internal void Advance(float seconds)
    {
        _duck = Approach(_duck, _duckTarget, _duckSpeed * seconds);
        var wanted = _crowdGain;
        foreach (var (by, gain) in _duckedBy)
            if (by.IsHeard)
                wanted = Math.Min(wanted, gain);
        _yieldGain = Approach(_yieldGain, wanted, seconds / (wanted < _yieldGain ? SecondsDown : SecondsBack));
    }

    private static float Approach(float value, float target, float step) =>
        value < target ? Math.Min(target, value + step) : Math.Max(target, value - step);
}

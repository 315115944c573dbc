namespace Engine;

/// <summary>Mixes all playing sounds. The window's audio device calls <see cref="Mix"/> on its own thread. Only the main thread changes the lists, so that neither waits for the other. Without a device, nothing is heard.</summary>
public static class AudioOutput
{
    public const int Rate = 44100;
    private const int MaxVoices = 24;
    private const double MinGap = 0.04;

    private static readonly Dictionary<string, int> MaxPerFamily = new() { ["click"] = 1, ["hover"] = 1, ["type_tick"] = 1, ["steps_wood"] = 4, ["steps_gravel"] = 4 };
    private static Voice[] _voices = [];
    private static AudioGroup[] _groups = [];
    private static volatile float _masterGain = 1;

    /// <summary>Whether there is an audio device. Without one, sounds still advance with the frames.</summary>
    public static bool HasDevice { get; set; }

    public static float MasterGain { get => _masterGain; set => _masterGain = Math.Clamp(value, 0, 1); }

    public static int VoiceCount => _voices.Length;

    /// <summary>Fills a buffer with interleaved stereo samples.</summary>
    public static void Mix(Span<float> stereo)
    {
        stereo.Clear();
        AdvanceGroups(stereo.Length / 2f / Rate);
        foreach (var voice in _voices)
            voice.Mix(stereo, Rate);
        for (var index = 0; index < stereo.Length; index++)
            stereo[index] = Limit(stereo[index]);
    }

    /// <summary>Removes ended sounds. Without a device it advances them first, so that code which waits for their end continues. Nothing is decoded for that.</summary>
    internal static void Advance(float seconds)
    {
        if (!HasDevice)
        {
            AdvanceGroups(seconds);
            foreach (var voice in _voices)
                voice.Pass(seconds);
        }
        if (Array.Exists(_voices, static voice => voice.IsDone))
            _voices = Array.FindAll(_voices, static voice => !voice.IsDone);
    }

    /// <summary>Plays a clip, unless the same sound has just started. When all voices are in use, the oldest one of the lowest priority is stopped.</summary>
    internal static Voice? Play(AudioClip clip, int priority, float from, Action<Voice> set)
    {
        var family = clip.Family;
        var staying = _voices.Where(voice => !voice.IsLeaving).ToArray();
        var same = staying.Where(voice => voice.Clip.Family == family).ToArray();
        if (same.Any(voice => Clock.RealNow - voice.StartedAt < MinGap))
            return null;
        if (!clip.IsStreamed && same.Length >= MaxPerFamily.GetValueOrDefault(family, 2))
            same[0].Stop();
        if (staying.Length >= MaxVoices)
            staying.Where(voice => !voice.Loops).OrderByDescending(voice => voice.Priority).ThenBy(voice => voice.StartedAt).FirstOrDefault()?.Stop();
        var voice = new Voice(clip, priority, from) { StartedAt = Clock.RealNow };
        set(voice);
        Register(voice.Group);
        MakeRoom(voice.Group, staying);
        _voices = [.. _voices, voice];
        return voice;
    }

    internal static void Reset()
    {
        foreach (var voice in _voices)
            voice.Stop();
        if (!HasDevice)
        {
            foreach (var voice in _voices)
                voice.Dispose();
            _voices = [];
        }
        _groups = [];
    }

    private static void AdvanceGroups(float seconds)
    {
        foreach (var group in _groups)
            group.Listen(CountSounds(group), seconds);
        foreach (var group in _groups)
            group.Advance(seconds);
    }

    private static int CountSounds(AudioGroup group)
    {
        var count = 0;
        foreach (var voice in _voices)
            if (voice is { IsLeaving: false, IsPaused: false } && group.Holds(voice.Group))
                count++;
        return count;
    }

    private static void MakeRoom(AudioGroup? group, Voice[] voices)
    {
        for (; group is not null; group = group.Parent)
            if (group.Most > 0 && voices.Where(voice => group.Holds(voice.Group)).ToArray() is var inside && inside.Length >= group.Most)
                inside.MinBy(voice => voice.StartedAt)!.Stop();
    }

    private static void Register(AudioGroup? group)
    {
        for (; group is not null && !_groups.Contains(group); group = group.Parent)
            _groups = [.. _groups, group];
    }

    // A soft limiter: linear up to 0.7, then flattening towards 0.85, so that many simultaneous sounds don't clip, and no peak exceeds -1 dB.
    private static float Limit(float value)
    {
        var size = MathF.Abs(value);
        if (size <= 0.7f)
            return value;
        return MathF.CopySign(0.7f + 0.15f * MathF.Tanh((size - 0.7f) / 0.15f), value);
    }
}

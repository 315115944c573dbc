namespace Engine;

/// <summary>All that sounds. The window's sound device calls <see cref="Mix"/> from its own thread; without one it is silent.</summary>
public static class AudioOutput
{
    public const int Rate = 44100;
    private const int MostVoices = 24;
    private const double LeastGap = 0.04;

    private static readonly object Gate = new();
    private static readonly Dictionary<string, int> MostOfFamily = new() { ["click"] = 1, ["hover"] = 1, ["type_tick"] = 1, ["steps_wood"] = 4, ["steps_gravel"] = 4 };
    private static Voice[] _voices = [];
    private static AudioGroup[] _groups = [];
    private static volatile float _masterGain = 1;

    /// <summary>Whether a device listens; without one, time still passes for what plays.</summary>
    public static bool HasDevice { get; set; }

    public static float MasterGain { get => _masterGain; set => _masterGain = Math.Clamp(value, 0, 1); }

    public static int VoiceCount => _voices.Length;

    /// <summary>Fills left and right in turn with everything that plays.</summary>
    public static void Mix(Span<float> stereo)
    {
        stereo.Clear();
        AdvanceGroups(stereo.Length / 2f / Rate);
        var ended = false;
        foreach (var voice in _voices)
            ended |= !voice.Mix(stereo, Rate);
        if (ended)
            lock (Gate)
                _voices = Array.FindAll(_voices, voice => !voice.IsDone);
        for (var index = 0; index < stereo.Length; index++)
            stereo[index] = Limit(stereo[index] * _masterGain);
    }

    /// <summary>Moves sounds on without a device, so that what waits for their end goes on.</summary>
    internal static void AdvanceSilently(float seconds)
    {
        if (HasDevice || _voices.Length == 0)
            return;
        var frames = (int)(seconds * Rate);
        Span<float> nowhere = stackalloc float[1024];
        for (; frames > 0; frames -= 512)
            Mix(nowhere[..(Math.Min(frames, 512) * 2)]);
    }

    /// <summary>Starts a clip unless the same sound has only just begun; when all voices are taken, the oldest of the least important ones stops.</summary>
    internal static Voice? Play(AudioClip clip, int priority, float from, Action<Voice> set)
    {
        lock (Gate)
        {
            var family = clip.Family;
            var staying = _voices.Where(voice => !voice.IsLeaving).ToArray();
            var same = staying.Where(voice => voice.Clip.Family == family).ToArray();
            if (same.Any(voice => Clock.RealNow - voice.StartedAt < LeastGap))
                return null;
            if (!clip.IsStreamed && same.Length >= MostOfFamily.GetValueOrDefault(family, 2))
                same[0].Stop();
            if (staying.Length >= MostVoices)
                staying.Where(voice => !voice.Loops).OrderByDescending(voice => voice.Priority).ThenBy(voice => voice.StartedAt).FirstOrDefault()?.Stop();
            var voice = new Voice(clip, priority, from) { StartedAt = Clock.RealNow };
            set(voice);
            Know(voice.Group);
            MakeRoom(voice.Group, staying);
            _voices = [.. _voices, voice];
            return voice;
        }
    }

    internal static void Reset()
    {
        lock (Gate)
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

    private static void Know(AudioGroup? group)
    {
        for (; group is not null && !_groups.Contains(group); group = group.Parent)
            _groups = [.. _groups, group];
    }

    // Straight up to 0.7, then ever flatter towards 0.85: many sounds at once get dense, not harsh, and no peak passes -1 dB.
    private static float Limit(float value)
    {
        var size = MathF.Abs(value);
        if (size <= 0.7f)
            return value;
        return MathF.CopySign(0.7f + 0.15f * MathF.Tanh((size - 0.7f) / 0.15f), value);
    }
}

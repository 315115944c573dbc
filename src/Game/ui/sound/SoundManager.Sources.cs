public partial class SoundManager
{
    /// <summary>The folder with the voices of all roles, and the one that replaces it.</summary>
    public string originPath = "CV_Default";
    public string replacePath = "CV_Default";

    /// <summary>Free audio sources; the last one is used first.</summary>
    private LinkedList<AudioSource> _freeSources = null!;

    /// <summary>The number of all audio sources, including those in use.</summary>
    private int _sourceCount;

    public void SetRoleCVReplacePath(string path) => replacePath = path;

    public string GetRoleCVReplacePath() => replacePath;

    /// <summary>Sounds and films with speech have a folder for each set of voices.</summary>
    internal string InVoice(string path) => path.Replace(originPath, replacePath);

    /// <summary>Resets a source whose sound has ended, and detaches it from the object that it was placed at.</summary>
    internal void Empty(AudioSource? source, bool isPlaced)
    {
        if (!Alive(source))
            return;
        source.Clip = null;
        source.Mixer = null;
        source.Owner.Name = "Empty";
        if (!isPlaced)
            return;
        source.Owner.SetParent(CBus.Instance.mainGO);
        source.Owner.LocalPosition = Vector3.Zero;
    }

    private AudioSource? GetSource(string path)
    {
        if (Resources?.GetRes<Template>(InVoice(path), this) is not { } template || FreeSource(template) is not { } source)
            return null;
        TakeSettings(template, source);
        return source;
    }

    private AudioSource? FreeSource(Template template)
    {
        while (_freeSources.Last?.Value is { } free)
        {
            _freeSources.RemoveLast();
            if (Alive(free))
                return free;
            _sourceCount--;
        }
        if (_sourceCount >= GameSetting.Instance.soundChannelMax || MakeSource(template) is not { } made)
            return null;
        _sourceCount++;
        return made;
    }

    private static AudioSource? MakeSource(Template template) =>
        Alive(CBus.Instance.mainGO) ? template.Instantiate(CBus.Instance.mainGO).Get<AudioSource>() : null;

    private void TakeBack(AudioSource? source)
    {
        if (source is null)
            return;
        if (Alive(source))
            _freeSources.AddLast(source);
        else
            _sourceCount--;
    }

    private static void TakeSettings(Template template, AudioSource source)
    {
        if (template.Root.Get<AudioSource>() is not { } from)
            return;
        var values = template.Root.GetOrAdd<SoundRandomValue>();
        source.Clip = from.Clip;
        source.Mixer = from.Mixer;
        source.GroupName = from.GroupName;
        source.Decibels = from.Decibels;
        source.IsMuted = from.IsMuted;
        source.PlaysOnEnable = from.PlaysOnEnable;
        source.Loops = from.Loops;
        source.Priority = from.Priority;
        source.FadeIn = from.FadeIn;
        source.FadeOut = from.FadeOut;
        source.Volume = values.Volume;
        source.Pitch = values.Pitch;
        source.Pan = from.Pan;
        source.SpatialBlend = from.SpatialBlend;
        var own = source.Owner.GetOrAdd<SoundRandomValue>();
        own.volumeMin = values.volumeMin;
        own.volumeMax = values.volumeMax;
        own.pitchMin = values.pitchMin;
        own.pitchMax = values.pitchMax;
    }
}

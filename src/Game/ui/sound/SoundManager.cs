/// <summary>Plays sounds and music by their records, on a limited pool of audio sources.</summary>
public partial class SoundManager : ManagerBase, IResGCKey
{
    private static SoundFactory? SoundRecords => Partner.FactoryOrNone<SoundFactory>();
    private static DataManager? Data => Partner.ManagerOrNone<DataManager>();
    private static ResManager? Resources => Partner.ManagerOrNone<ResManager>();

    private readonly HashSet<int> _unknownIds = [];

    /// <summary>All sounds that are playing, except music.</summary>
    private List<Sound> _sounds = null!;

    public override void Init()
    {
        base.Init();
        _sounds = [];
        _freeSources = [];
        _sequence = [];
    }

    public override void InitParams()
    {
        base.InitParams();
        RestoreVolumes(GetAudioMixer(Mixer));
    }

    public override void Clear()
    {
        base.Clear();
        ResetTrainSound();
        for (var index = _sounds.Count - 1; index >= 0; index--)
            if (index < _sounds.Count)
                _sounds[index].Stop();
        ClearMusic();
    }

    public override void Destroy()
    {
        base.Destroy();
        _freeSources.Clear();
        _bgmSource = _bookMusicSource = null;
    }

    /// <summary>Creates a sound that is ready to play; null if there is nothing to play, or if the record was used too recently.</summary>
    /// <param name="url">The template for the built-in record; all others have their own.</param>
    public Sound? CreateSound(int id, string url)
    {
        while (id >= 1)
        {
            if (Find(id) is not { } ca)
                return null;
            if (ca is BgmCA && _bgm is { IsFading: false } && _bgm.ca.id == id)
            {
                PauseBGM(false);
                return null;
            }
            var product = SoundRecords!.Produce(id);
            switch (product)
            {
                case SoundRandom random:
                    id = random.Draw();
                    url = "";
                    random.Recycle();
                    continue;
                case Bgm music:
                    return music;
                case Sound sound when Lend(sound, url):
                    return sound;
                default:
                    product?.Recycle();
                    return null;
            }
        }
        return null;
    }

    /// <summary>Plays a sound at a place in a fight.</summary>
    internal void PlayAt(int id, long xSN)
    {
        if (CreateSound(id, "") is not { } sound)
            return;
        sound.PlaceAt(xSN);
        sound.Play();
    }

    /// <summary>Plays the sound of a control: its own, or the default one of its type.</summary>
    public void PlayUISound(UIBgmConfigCA.UISoundType soundType, int soundId = -1, bool isOriginPack = false, string originPackSoundUrl = "")
    {
        if (soundId != -1)
            CreateSound(soundId, isOriginPack ? originPackSoundUrl : "")?.Play();
        else if (isOriginPack)
            CreateSound(SoundFactory.originPackSoundId, originPackSoundUrl)?.Play();
        else if (Data?.uiBgmConfig is { } config)
            CreateSound(config.GetSoundId(soundType), "")?.Play();
    }

    internal void RegSound(Sound sound) => _sounds.Add(sound);

    internal void UnregSound(Sound sound)
    {
        if (sound is Bgm music)
        {
            UnregBgm(music);
            return;
        }
        _sounds.Remove(sound);
        TakeBack(sound.audioSource);
    }

    // A wrong id in the data only omits the sound; the click that plays it must still work.
    private CABase? Find(int id)
    {
        if (SoundRecords is null)
            return null;
        if (SoundRecords.HasRecord(id))
            return SoundRecords.GetCA(id, false);
        if (_unknownIds.Add(id))
            Log.Error($"SoundManager: there is no sound {id}.");
        return null;
    }

    private bool Lend(Sound sound, string url)
    {
        var (ca, frame) = (sound.ca, OEF.Instance.currentFrame);
        if (ca.lastCreateFrame >= 0 && frame - ca.lastCreateFrame < ca.intervalFrame)
            return false;
        ca.lastCreateFrame = frame;
        return (sound.audioSource = GetSource(ca.id == SoundFactory.originPackSoundId ? url : ca.resUrl)) is not null;
    }
}

/// <summary>Plays every sound of the game by its record, lends each one a source, and knows the one piece of music that plays.</summary>
public partial class SoundManager : ManagerBase, IResGCKey
{
    private static SoundFactory? SoundRecords => Partner.FactoryOrNone<SoundFactory>();
    private static DataManager? Data => Partner.ManagerOrNone<DataManager>();
    private static ResManager? Resources => Partner.ManagerOrNone<ResManager>();

    private readonly HashSet<int> _unknownIds = [];

    /// <summary>Everything that plays but the music.</summary>
    private List<Sound> _soundList = null!;

    public override void Init()
    {
        base.Init();
        _soundList = [];
        _sourceLink = [];
        _trainSoundList = [];
        originPath = replacePath = "CV_Default";
    }

    public override void InitParams()
    {
        base.InitParams();
        RestoreVolumes();
    }

    public override void Clear()
    {
        base.Clear();
        ResetTrainSound();
        for (var index = _soundList.Count - 1; index >= 0; index--)
            if (index < _soundList.Count)
                _soundList[index].Stop();
        ClearMusic();
    }

    public override void Destroy()
    {
        base.Destroy();
        _sourceLink.Clear();
        _bgmSource = _bookMusicSource = null;
    }

    /// <summary>Makes a sound that is ready to play; none when there is nothing to play, or when it would come too soon.</summary>
    /// <param name="url">The template for the built-in record; all others have their own.</param>
    public Sound? CreateSound(int id, string url)
    {
        while (id >= 1)
        {
            if (Find(id) is not { } ca)
                return null;
            if (ca is BgmCA && _bgm?.ca.id == id)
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

    /// <summary>Plays the sound of a control: its own, or the one that all controls of its kind share.</summary>
    public void PlayUISound(UIBgmConfigCA.UISoundType soundType, int soundId = -1, bool isOriginPack = false, string originPackSoundUrl = "")
    {
        if (soundId != -1)
            CreateSound(soundId, isOriginPack ? originPackSoundUrl : "")?.Play();
        else if (isOriginPack)
            CreateSound(SoundFactory.originPackSoundId, originPackSoundUrl)?.Play();
        else if (Data?.uiBgmConfig is { } config)
            CreateSound(config.GetSoundId(soundType), "")?.Play();
    }

    internal void RegSound(Sound sound) => _soundList.Add(sound);

    internal void UnregSound(Sound sound)
    {
        if (sound is Bgm music)
        {
            UnregBgm(music);
            return;
        }
        _soundList.Remove(sound);
        TakeBack(sound.audioSource);
    }

    // A wrong id in the data only leaves out the sound: the click that wanted it must still work.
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

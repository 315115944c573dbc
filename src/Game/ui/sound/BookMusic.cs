/// <summary>A piece of music in the handbook, which can start at any position.</summary>
public class BookMusic(BookMusicCA ca) : Product(ca)
{
    private static SoundManager? Sounds => Partner.ManagerOrNone<SoundManager>();

    public AudioSource? audioSource;

    private AudioClip? _audioClip;

    public new BookMusicCA ca => (BookMusicCA)base.ca;

    public override void InitParams()
    {
        base.InitParams();
        if (!Alive(_audioClip))
            _audioClip = resManager.GetRes<AudioClip>(ca.resUrl);
    }

    public override void RecyclePrivate()
    {
        if (Alive(audioSource))
        {
            audioSource.Owner.Name = "Empty";
            audioSource.Clip = null;
        }
        audioSource = null;
        Sounds?.UnregBM(this);
        base.RecyclePrivate();
    }

    public override void Destroy()
    {
        Partner.ManagerOrNone<ResManager>()?.UnloadRes(ca.resUrl, false, ca.resUrl);
        base.Destroy();
    }

    public void Play(float time)
    {
        Sounds!.RegBM(this);
        if (Alive(audioSource))
        {
            audioSource.Owner.Name = ca.idCN;
            audioSource.Clip = _audioClip;
        }
        SetPlay(time);
    }

    /// <summary>Plays from a position in seconds, or from the start if the position is past the end.</summary>
    public void SetPlay(float time)
    {
        if (!Alive(audioSource) || !Alive(audioSource.Clip))
        {
            Recycle();
            return;
        }
        audioSource.Time = time > audioSource.Clip.Length ? 0 : time;
        audioSource.Play();
    }

    public void Pause(bool isPause, float time)
    {
        if (isPause)
            audioSource?.Pause();
        else
            SetPlay(time);
    }

    public void Stop() => Recycle();

    /// <summary>In seconds.</summary>
    public float GetLength() => Alive(_audioClip) ? _audioClip.Length : 0;
}

/// <summary>The record of a piece of music in the handbook, with the condition that unlocks it.</summary>
public class BookMusicCA : CABase
{
    [Translated("音乐名称", After = nameof(SoundCA.isBindAction))] public string name = "";
    [Translated("解锁条件文本")] public string condition = "";
    [Property("音乐时长")] public double time;
    [Path("素材地址")] public string resUrl = "";
}

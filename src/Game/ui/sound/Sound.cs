using Plume;

/// <summary>A sound that plays once or until it is stopped, on an audio source from the sound manager's pool.</summary>
public class Sound(SoundCA ca) : Product(ca)
{
    protected static SoundManager? _soundManager => Partner.ManagerOrNone<SoundManager>();

    /// <summary>The duration of the fade-out in seconds when the sound is stopped.</summary>
    public float delayDuration;

    public AudioSource? audioSource;

    protected bool _isPause;
    protected bool _isStop;
    private bool _isLoop;
    private bool _isPlaced;
    private Unit? _owner;
    private Action? _endCallBack;
    private Tween? _fade;

    public new SoundCA ca => (SoundCA)base.ca;

    public bool isPause => _isPause;

    public bool IsStop => _isStop;

    /// <summary>Whether it was stopped and is still fading out.</summary>
    internal bool IsFading => _fade is not null;

    public override void InitParams()
    {
        base.InitParams();
        _isPause = _isStop = false;
        delayDuration = 0;
    }

    public override void RecyclePrivate()
    {
        _soundManager?.UnregSound(this);
        audioSource?.Stop();
        audioSource = null;
        base.RecyclePrivate();
        if (_owner is not null && ca.isBindAction)
            _owner.RemoveBindSound(this);
        _owner = null;
        _endCallBack = null;
        _isLoop = _isPlaced = false;
        delayDuration = 0;
        EndFade();
    }

    public override void Destroy()
    {
        UnloadRes();
        base.Destroy();
    }

    // When the game quits, the resource manager may be destroyed before the last sounds.
    public virtual void UnloadRes() => Partner.ManagerOrNone<ResManager>()?.UnloadRes(ca.resUrl, false, (string?)null);

    /// <summary>Checks in each step whether the sound has ended.</summary>
    public virtual void Update()
    {
        var source = audioSource;
        if (Alive(source) && (_isPause || _isLoop || _fade is not null))
            return;
        if (!Alive(source) || ca.endTime > 0 && source.Time > ca.endTime || !source.IsPlaying || Alive(source.Clip) && source.Time >= source.Clip.Length)
            Stop();
    }

    public virtual void Play()
    {
        _soundManager?.RegSound(this);
        if (!Ready())
            return;
        audioSource!.Time = (float)ca.startTime;
        audioSource.Loops = _isLoop;
        audioSource.Play();
        _isPause = _isStop = false;
    }

    public virtual void Pause(bool isPause)
    {
        if (isPause)
            audioSource?.Pause();
        else if (_isPause)
            audioSource?.Play();
        _isPause = isPause;
    }

    /// <summary>Stops the sound, after its fade-out if it has one.</summary>
    public virtual void Stop()
    {
        if (delayDuration < 0.001f || !Alive(audioSource))
            RecycleAudio();
        else
            // A scene change kills all tweens. Without this callback for a killed fade, a looping sound would never stop.
            _fade ??= Tweens.Value(audioSource.Volume, 0, delayDuration, SetVolume, this).OnKill(RecycleAudio);
    }

    public void SetOwner(Unit owner)
    {
        if (ca.isBindAction)
        {
            _owner?.RemoveBindSound(this);
            owner.AddBindSound(this);
        }
        _owner = owner;
        PlaceAt(owner.x_SN);
    }

    /// <summary>Makes the sound spatial, at a place in a fight.</summary>
    public void PlaceAt(long xSN)
    {
        if (!Alive(audioSource))
            return;
        audioSource.SpatialBlend = 1;
        audioSource.Owner.Position = new(SafeMath.SafeNumberToFloat(xSN), 0, 0);
    }

    /// <summary>Makes the sound spatial and attaches it to an object.</summary>
    public void PlaceAt(SceneObject place)
    {
        if (!Alive(audioSource))
            return;
        _isPlaced = true;
        audioSource.SpatialBlend = 1;
        audioSource.Owner.SetParent(place);
        audioSource.Owner.LocalPosition = Vector3.Zero;
    }

    public void SetIsLoop(bool isLoop)
    {
        _isLoop = isLoop;
        if (Alive(audioSource))
            audioSource.Loops = isLoop;
    }

    /// <summary>Sets the callback that runs when the sound has ended or was stopped.</summary>
    public void SetEndCallBack(Action? action) => _endCallBack = ScriptGuard.Wrap(action, $"The sound '{ca.idCN}' fails at its end");

    public float GetVolume() => audioSource?.Volume ?? 0;

    public void SetVolume(float volume)
    {
        if (Alive(audioSource))
            audioSource.Volume = volume;
    }

    /// <summary>Prepares the source; without a clip the sound ends immediately.</summary>
    protected bool Ready()
    {
        if (!Alive(audioSource) || !Alive(audioSource.Clip))
        {
            RecycleAudio();
            return false;
        }
        audioSource.Owner.Name = ca.idCN;
        OEF.Instance.AddCantPauseLink(this, Update);
        return true;
    }

    private void RecycleAudio()
    {
        // The end of the fade calls this method again.
        EndFade();
        if (isRecycled)
            return;
        OEF.Instance.Remove(this);
        _soundManager?.Empty(audioSource, _isPlaced);
        _isStop = true;
        _endCallBack?.Invoke();
        Recycle();
    }

    private void EndFade()
    {
        var fade = _fade;
        _fade = null;
        fade?.Kill();
    }
}

/// <summary>The record of a sound: a template with its clip and levels, and when it may play.</summary>
[OfEveryKind]
public class SoundCA : CABase
{
    /// <summary>Ends with the action of the unit that owns it.</summary>
    [Property("绑定动作")] public bool isBindAction;

    /// <summary>The template whose audio source carries the clip.</summary>
    [Path("素材地址", For = SoundFactory.Plain, After = nameof(isInformalData))]
    [Path("循环素材地址", For = SoundFactory.Music)]
    public string resUrl = "";

    /// <summary>Where in the clip the sound starts, in seconds, and where it ends if that is above 0.</summary>
    [Property("开始时间", For = SoundFactory.Plain)] public double startTime;
    [Property("结束时间", For = SoundFactory.Plain)] public double endTime;

    /// <summary>The minimum number of steps between two sounds of this record.</summary>
    [Property("间隔帧数", For = SoundFactory.Plain, After = nameof(isBindAction))] public int intervalFrame = 1;

    [Heading("Mixer")]
    [Path("Audio Mixer")] public string audioMixerPath = "AudioMixer/MixOut Test01";

    [Obsolete("use sound/levels.txt"), Property("Group Name")] public string groupName = "";

    [Heading("声音设置")]
    [Obsolete("use the template's AudioSource"), Property("Mute")] public bool mute;

    [Obsolete("use the template's AudioSource"), Property("BypassEffects")] public bool bypassEffects;
    [Obsolete("use the template's AudioSource"), Property("BypassListenerEffects")] public bool bypassListenerEffects;
    [Obsolete("use the template's AudioSource"), Property("BypassReverbZones")] public bool bypassReverbZones;
    [Obsolete("use the template's AudioSource"), Property("PlayOnAwake")] public bool playOnAwake = true;
    [Property("Loop")] public bool loop;
    [Obsolete("use the template's AudioSource"), Property("Priority", Range = "0~100")] public int priority = 80;
    [Obsolete("use sound/levels.txt"), Property("Volume", Range = "0~1")] public double volume = 1;
    [Obsolete("use sound/levels.txt"), Property("Pitch", Range = "-3~3")] public double pitch = 1;
    [Obsolete("use the template's AudioSource"), Property("StereoPan", Range = "-1~1")] public double stereoPan;

    /// <summary>1 for a spatial sound.</summary>
    [Property("SpatialBlend", Range = "0~1")] public double spatialBlend;

    [Obsolete("use the template's AudioSource"), Property("ReverbZoneMix", Range = "0~1.1")] public double reverbZoneMix = 1;
    [Counted] public int lastCreateFrame = -1;

    public bool Is3D => Math.Abs(spatialBlend - 1) < 0.01;
}

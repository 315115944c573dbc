/// <summary>A particle effect. It ends when the last particle has disappeared.</summary>
public class EffectParticleBase(EffectParticleBaseCA ca) : EffectViewBase(ca)
{
    private const float SlowMotion = 0.3f;

    private List<ParticleSystem> _systems = [];
    private readonly List<float> _speeds = [];
    private List<Renderer> _rendererList = [];
    private float _speed;
    private bool _isFresh;
    private int _durationIndex;
    private int _curFrame;
    private int _totalScaleFrame;
    private FrameTween _scale;

    public new EffectParticleBaseCA ca => (EffectParticleBaseCA)base.ca;

    public bool IsPlaying => _systems.Exists(static system => system.IsPlaying);

    public override void Init()
    {
        base.Init();
        if (resManager.GetRes<Template>(ca.prefabUrl, this) is not { } template)
            return;
        var instance = template.Instantiate(_view);
        instance.LocalPosition = Vector3.Zero;
        instance.Layer = _view.Layer;
        _systems = instance.GetAllBelow<ParticleSystem>(includeInactive: true);
        _rendererList = instance.GetAllBelow<Renderer>(includeInactive: true);
        foreach (var system in _systems)
        {
            system.PlaysAtOnce = false;
            _speeds.Add(system.Settings.SimulationSpeed);
        }
    }

    public override void InitParams()
    {
        base.InitParams();
        StopParticle();
        _isFresh = true;
        _durationIndex = ca.duration;
        (_curFrame, _totalScaleFrame, _scale) = (0, 0, default);
    }

    public override void RecyclePrivate()
    {
        StopParticle();
        base.RecyclePrivate();
    }

    public override void Destroy()
    {
        resManager.UnloadRes(ca.prefabUrl, true, this);
        base.Destroy();
        _systems.Clear();
        _rendererList = [];
    }

    public override void UpdatePrivate()
    {
        // Playing again would revive an effect that was stopped before its first step, or before a pause.
        if (_isFresh)
            PlayParticle();
        _isFresh = false;
        SetSpeed(IsBulletTime ? SlowMotion : 1);
        if (!IsPlaying)
            OnEnd();
        if (ca.duration > 0 && --_durationIndex < 0)
            StopParticle();
        if (IsBetweenFrames)
            return;
        if (_scale.IsOn)
        {
            _scale.Step(_curFrame);
            SetScale(_scale.Current, _scale.Current, _scale.Current);
        }
        if (_totalScaleFrame > 0 && _curFrame >= _totalScaleFrame)
            StopParticle();
        _curFrame++;
    }

    /// <summary>Sets the number of frames after which no more particles are emitted.</summary>
    public void SetTotalFrame(int totalFrame)
    {
        if (totalFrame > 0)
            _totalScaleFrame = totalFrame;
    }

    public void SetScaleTween(int startFrame, int endFrame, float startScale, float endScale) =>
        _scale = FrameTween.Between(startFrame, endFrame, startScale, endScale, 1);

    public override void SetScale(float x, float y, float z)
    {
        var depth = _variation is { ScaleX: < 0.00001f, ScaleY: < 0.00001f } ? 1 : EffectVariation.Draw(ca.scaleZ, ca.randomScaleZ);
        base.SetScale(x, y, z * depth);
    }

    public virtual void PlayParticle()
    {
        foreach (var system in _systems)
            system.Play();
    }

    /// <summary>Freezes the particles until the effect's next step.</summary>
    public virtual void PauseParticle() => SetSpeed(0);

    public virtual void PlaySlowParticle() => SetSpeed(SlowMotion);

    /// <summary>Stops emitting particles; the existing ones continue.</summary>
    public virtual void StopParticle()
    {
        _isFresh = false;
        foreach (var system in _systems)
            system.Stop();
    }

    public override void SetSortOrder(int order)
    {
        foreach (var renderer in _rendererList)
            renderer.SortingOrder = order;
    }

    private void SetSpeed(float speed)
    {
        if (_speed == speed)
            return;
        _speed = speed;
        for (var index = 0; index < _systems.Count; index++)
            _systems[index].Settings.SimulationSpeed = _speeds[index] * speed;
    }
}

/// <summary>The record of a particle effect.</summary>
public class EffectParticleBaseCA : EffectCA
{
    /// <summary>The template with the particles.</summary>
    [Path("预设体路径")] public string prefabUrl = "";

    /// <summary>The number of frames after which no more particles are emitted; below 1 they stop by themselves.</summary>
    [Property("持续帧数|>=0才生效", For = EffectFactory.Particles, After = nameof(loopFrame))] public int duration = -1;

    [Property("z轴缩放", After = nameof(randomScaleY))] public double scaleZ = 1;
    [Property("随机Z轴范围")] public double randomScaleZ;
}

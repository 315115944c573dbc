/// <summary>A shock wave that runs across the screen from the effect's position. There is only one at a time: a newer effect takes it over.</summary>
public class ShockWaveEffect(ShockWaveEffectCA ca) : PostEffectBase(ca)
{
    protected float frameSlice;
    private float _force;
    private float _attenuation;

    public new ShockWaveEffectCA ca => (ShockWaveEffectCA)base.ca;

    protected override Enum_PostProcess.EffectType Type => Enum_PostProcess.EffectType.ShockWave;

    protected virtual Vector4 WaveParams => new(10, 0.8f, 0.1f, 0);

    protected virtual float StartForce => 40;

    protected virtual int Pass => 0;

    public override void InitParams()
    {
        base.InitParams();
        SetEffectProperties();
        SetShaderProperties();
        postEffect?.Enable(true);
    }

    public virtual void SetEffectProperties()
    {
        _force = StartForce;
        _currentTime = (float)ca.startTime;
        frameSlice = (1 - _currentTime) / Math.Max(1, ca.duration);
        _attenuation = (float)ca.atten;
    }

    public virtual void SetShaderProperties()
    {
        postEffect?.SetPass(Pass);
        postEffect?.SetPropertyVector("_WaveParams", WaveParams);
        postEffect?.SetPropertyFloat("_Force", _force);
        postEffect?.SetPropertyFloat("_Shape", (float)ca.shape);
        ShowTime();
    }

    public override void ExcutePrivate()
    {
        if (Partner.Manager<CameraManager>().MainCamera is not { } camera)
            return;
        var place = _container.Position;
        var point = camera.WorldToScreen(new(place.x, _view.Position.y, place.z));
        postEffect?.SetPropertyVector("_Centre", new(point.x / Screen.Width, point.y / Screen.Height, 0, Math.Clamp((float)ca.radius, 0, 1)));
    }

    public override void UpdatePrivate()
    {
        if (_currentTime >= 1)
            OnEnd();
        if (_attenuation > 0)
        {
            _force = MathF.Max(_force - _attenuation, 0);
            postEffect?.SetPropertyFloat("_Force", _force);
        }
        ShowTime();
        _currentTime += frameSlice;
    }

    protected void ShowTime() => postEffect?.SetPropertyFloat("_DeltaTime", _currentTime);
}

/// <summary>The record of a shock wave.</summary>
public class ShockWaveEffectCA : EffectCA
{
    /// <summary>The progress at which the wave begins, from 0 to 1.</summary>
    [Property("起始时间(0-1)")] public double startTime;

    [Property("持续帧数")] public int duration;

    /// <summary>The ratio of the wave's width to its height.</summary>
    [Property("椭圆形变")] public double shape = 1;

    /// <summary>The wave's maximum radius, as a share of the screen.</summary>
    [Property("范围")] public double radius = 1;

    /// <summary>The force that the wave loses in each frame.</summary>
    [Property("衰减值")] public double atten;
}

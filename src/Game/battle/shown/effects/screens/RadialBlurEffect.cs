/// <summary>A radial blur that fades in and out. A newer one replaces the previous one.</summary>
public class RadialBlurEffect(RadialBlurEffectCA ca) : PostEffectBase(ca)
{
    private static PostEffectManager PostEffects => Partner.Manager<PostEffectManager>();

    private const float SampleCount = 10;

    private float _startFrameSize;
    private float _endFrameSize;
    private bool _stateChanged;

    public new RadialBlurEffectCA ca => (RadialBlurEffectCA)base.ca;

    protected override Enum_PostProcess.EffectType Type => Enum_PostProcess.EffectType.RadialBlur;

    public override void InitParams()
    {
        base.InitParams();
        _endFrameSize = ca.fadeOutFrame >= 1 ? (float)ca.strength / ca.fadeOutFrame : 0;
        _startFrameSize = ca is { duration: >= 1, fadeOutFrame: >= 1 } ? (float)ca.strength / ca.duration : 0;
        (_currentTime, _stateChanged) = (0, false);
        PostEffects.Reg(this);
        postEffect?.SetPropertyFloat("_SampleCount", SampleCount);
        postEffect?.SetPropertyFloat("_Strength", 0);
        postEffect?.Enable(true);
    }

    public override void RecyclePrivate()
    {
        PostEffects.Unreg(this);
        base.RecyclePrivate();
    }

    public override void UpdatePrivate()
    {
        if (_startFrameSize == 0 && _endFrameSize == 0)
        {
            OnEnd();
            return;
        }
        if (_currentTime >= 1)
            (_currentTime, _stateChanged) = (1, true);
        if (_stateChanged && _currentTime <= 0)
            OnEnd();
        else
            _currentTime += _stateChanged ? -_endFrameSize : _startFrameSize;
        postEffect?.SetPropertyFloat("_Strength", MathF.Max(0, _currentTime));
    }
}

/// <summary>The record of a radial blur.</summary>
public class RadialBlurEffectCA : EffectCA
{
    [Property("持续帧数")] public int duration;
    [Property("淡出帧数")] public int fadeOutFrame;

    /// <summary>How fast the blur fades in and out.</summary>
    [Property("模糊强度")] public double strength;
}

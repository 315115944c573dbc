/// <summary>A twirl distortion of everything behind it.</summary>
public class TwirlEffect(TwirlEffectCA ca) : EffectViewBase(ca)
{
    private const string ResUrl = "CommonEffect/TwirlEffect/Twirl";

    private SceneObject? _mask;
    private Renderer? _renderer;
    private float _rotationAmount;
    private Swell _strength;

    public new TwirlEffectCA ca => (TwirlEffectCA)base.ca;

    public override void Init()
    {
        base.Init();
        _mask = resManager.GetRes<Template>(ResUrl, this)?.Instantiate(_view);
        _renderer = _mask?.Get<Renderer>();
    }

    public override void InitParams()
    {
        base.InitParams();
        _strength = new((float)ca.strength, ca.fadeInFrame, ca.duration, ca.fadeOutFrame);
        _rotationAmount = 0;
        SetPropertyBlock();
    }

    public override void ExcutePrivate()
    {
        base.ExcutePrivate();
        if (_mask is not null)
            _mask.LocalScale = new((float)ca.twirlScaleX, (float)ca.twirlScaleY, 1);
    }

    public override void UpdatePrivate()
    {
        _strength.Step();
        _rotationAmount -= (float)ca.velocity;
        SetPropertyBlock();
        if (_strength.IsOver)
            OnEnd();
    }

    public override void SetSortOrder(int order)
    {
        if (_renderer is not null)
            _renderer.SortingOrder = order;
    }

    public override void Destroy()
    {
        resManager.UnloadRes(ResUrl, true, this);
        base.Destroy();
        (_mask, _renderer) = (null, null);
    }

    private void SetPropertyBlock()
    {
        _renderer?.Values.Set("_RotationAmount", _rotationAmount);
        _renderer?.Values.Set("_TwrilStrength", _strength.Value);
    }
}

/// <summary>The record of a twirl distortion of everything behind it.</summary>
public class TwirlEffectCA : EffectCA
{
    /// <summary>The rotation at the centre, in degrees.</summary>
    [Property("强度[0-120]")] public double strength;

    /// <summary>The rotation in each frame.</summary>
    [Property("速度倍率[0-1]")] public double velocity;

    [Property("淡入帧数")] public int fadeInFrame = 1;
    [Property("持续帧数")] public int duration = 1;
    [Property("淡出帧数")] public int fadeOutFrame = 1;
    [Property("漩涡缩放X轴")] public double twirlScaleX = 1;
    [Property("漩涡缩放Y轴")] public double twirlScaleY = 1;
}

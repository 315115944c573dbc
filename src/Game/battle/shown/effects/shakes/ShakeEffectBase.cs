/// <summary>Shakes the camera or the battle's UI along one axis: a damped oscillation.</summary>
public class ShakeEffectBase(ShakeEffectBaseCA ca) : EffectBase(ca)
{
    private static ShakeManager Shakes => Partner.Manager<ShakeManager>();

    /// <summary>The current offset.</summary>
    public double shake;

    /// <summary>The amplitude of the current swing.</summary>
    public double shakeMax;

    private double _speedPerFrame;
    private int _currentTime;
    private int _currentState;
    private int _currentFrame;

    public new ShakeEffectBaseCA ca => (ShakeEffectBaseCA)base.ca;

    public override void ExcutePrivate()
    {
        if (!Shakes.Reg(this, false))
        {
            OnEnd();
            return;
        }
        shake = 0;
        (_currentTime, _currentState, _currentFrame) = (0, 0, ca.duration);
        CountSpeed(0);
    }

    public override void UpdatePrivate()
    {
        // Up in the first quarter and the last, down in the two between.
        shake += _currentState is 0 or 3 ? _speedPerFrame : -_speedPerFrame;
        if (--_currentFrame > 0)
            return;
        _currentFrame = ca.duration;
        shake = _currentState switch { 0 => shakeMax, 2 => -shakeMax, _ => 0 };
        _currentState = (_currentState + 1) % 4;
        if (_currentState != 0)
            return;
        if (++_currentTime < ca.time)
            CountSpeed(_currentTime);
        else
            OnEnd();
    }

    public override void RecyclePrivate()
    {
        Shakes.Unreg(this);
        base.RecyclePrivate();
    }

    public virtual void CountSpeed(int currentTime)
    {
        shakeMax = ca.time > 0 ? ca.amplitude * (ca.time - currentTime) / ca.time : 0;
        _speedPerFrame = shakeMax / Math.Max(1, ca.duration);
    }
}

/// <summary>The record of a damped shake along one axis.</summary>
public class ShakeEffectBaseCA : EffectCA
{
    [Choice<Enum_Common.Axis>("震动轴")] public string axis = nameof(Enum_Common.Axis.x);

    [Property("振幅")] public double amplitude;

    /// <summary>The number of swings.</summary>
    [Property("震动次数")] public int time;

    /// <summary>The frames of a quarter swing, from rest to the peak.</summary>
    [Property("到达峰值帧数")] public int duration;

    [Property("是否影响UI")] public bool isUIShake;
    [Property("是否影响场景")] public bool isEnvShake = true;
}

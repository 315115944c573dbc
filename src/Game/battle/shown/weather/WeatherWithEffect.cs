/// <summary>A weather that is shown by effects: one at its start, one while it lasts, one at its end.</summary>
public class WeatherWithEffect(WeatherWithEffectCA ca) : WeatherBase(ca)
{
    private Held<EffectBase> _effect;
    private long _x_SN;
    private long _y_SN;
    private long _z_SN;

    public new WeatherWithEffectCA ca => (WeatherWithEffectCA)base.ca;

    public long xSN => _x_SN;

    public override void SetPostion(Vector3 position)
    {
        _x_SN = SafeMath.FloatToSafeNumber(position.x) + ca.offsetXSN;
        _y_SN = SafeMath.FloatToSafeNumber(position.y) + ca.offsetYSN;
        _z_SN = SafeMath.FloatToSafeNumber(position.z) + ca.offsetZSN;
        _effect.Product?.SetPosition(SafeMath.SafeNumberToFloat(_x_SN), SafeMath.SafeNumberToFloat(_y_SN), SafeMath.SafeNumberToFloat(_z_SN));
    }

    public override void PlayWeather()
    {
        PlacedEffect.Play(ca.startEffectId, _x_SN, _y_SN, _z_SN);
        _effect.Recycle();
        _effect = new(PlacedEffect.Play(ca.effectId, _x_SN, _y_SN, _z_SN));
    }

    public override void AccelarateDuration() => PlayWeather();

    public override void StopWeather() => PlacedEffect.Play(ca.endEffectId, _x_SN, _y_SN, _z_SN);

    public override void RecyclePrivate()
    {
        _effect.Recycle();
        _x_SN = _y_SN = _z_SN = 0;
        base.RecyclePrivate();
    }
}

/// <summary>The record of a weather that is shown by effects.</summary>
public class WeatherWithEffectCA : WeatherBaseCA
{
    [Reference<EffectFactory>("出现特效")] public FactoryOrder startEffectId = new();
    [Reference<EffectFactory>("消失特效")] public FactoryOrder endEffectId = new();
    [Reference<EffectFactory>("持续特效")] public FactoryOrder effectId = new();
    [Property("X轴偏移")] public long offsetXSN;
    [Property("Y轴偏移")] public long offsetYSN;
    [Property("Z轴偏移")] public long offsetZSN;
}

/// <summary>A shock wave that runs inwards.</summary>
public class ShockWaveEffectInverse : ShockWaveEffectVariant
{
    public ShockWaveEffectInverse(ShockWaveEffectCA ca) : base(ca) { }

    public override void SetEffectProperties()
    {
        base.SetEffectProperties();
        _currentTime = 0.95f;
    }

    public override void UpdatePrivate()
    {
        if (_currentTime <= 0)
            OnEnd();
        ShowTime();
        _currentTime -= frameSlice;
    }
}

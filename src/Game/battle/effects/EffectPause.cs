/// <summary>Lets the battle stand still for a moment.</summary>
public class EffectPause : EffectBase
{
    public EffectPause(EffectPauseCA ca) : base(ca) { }
}

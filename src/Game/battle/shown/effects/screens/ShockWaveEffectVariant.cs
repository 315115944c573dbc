/// <summary>A broader and softer shock wave.</summary>
public class ShockWaveEffectVariant : ShockWaveEffect
{
    public ShockWaveEffectVariant(ShockWaveEffectCA ca) : base(ca) { }

    protected override Vector4 WaveParams => new(0.26f, 0.17f, 0, 0);

    protected override float StartForce => 0.08f;

    protected override int Pass => 1;
}

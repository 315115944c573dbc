/// <summary>Pushes the picture of a unit that was hit, and lets it come back.</summary>
public class RoleShakeEffect : EffectBase
{
    public new RoleShakeEffectCA ca = null!;

    public RoleShakeEffect(RoleShakeEffectCA ca) : base(ca) { }

    public float xOffSet => 0;

    public int duration => 0;

    public float xPerFrame => 0;

    public void SetParams(int duration, float xPerFrame) { }
}

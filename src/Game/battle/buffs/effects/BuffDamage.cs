/// <summary>A hit or a heal.</summary>
public class BuffDamage : BuffBase
{
    public new BuffDamageCA ca = null!;
    public int level = 1;

    public BuffDamage(BuffDamageCA ca) : base(ca) { }

    public override void Init()
    {
        base.Init();
        ca = (BuffDamageCA)base.ca;
    }
}

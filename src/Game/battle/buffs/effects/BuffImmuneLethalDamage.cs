/// <summary>Keeps away the hit that would kill.</summary>
public class BuffImmuneLethalDamage : BuffSustain
{
    /// <summary>
    /// Hides the base record behind its own type and stays null until Init casts the base one into
    /// it.
    /// </summary>
    public new BuffImmuneLethalDamageCA ca = null!;

    public BuffImmuneLethalDamage(BuffImmuneLethalDamageCA ca) : base(ca) { }

    public void AddBuff() { }

    public override void Init()
    {
        base.Init();
        ca = (BuffImmuneLethalDamageCA)base.ca;
    }
}

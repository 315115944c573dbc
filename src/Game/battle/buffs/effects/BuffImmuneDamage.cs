/// <summary>Keeps hits away from its holder.</summary>
public class BuffImmuneDamage : BuffSustain
{
    /// <summary>
    /// Hides the base record behind its own type. The constructor does not set it, so it is null
    /// until Init has run.
    /// </summary>
    public new BuffImmuneDamageCA ca = null!;

    public BuffImmuneDamage(BuffImmuneDamageCA ca) : base(ca) { }

    public bool TryImmuneDamage(BuffDamage buff) => true;

    public override void Init()
    {
        base.Init();
        ca = (BuffImmuneDamageCA)base.ca;
    }
}

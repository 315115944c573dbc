/// <summary>Answers heals.</summary>
public class BuffSelfTriggerBeenHealed : BuffSelfTriggerBase
{
    /// <summary>
    /// Null until Init fills it from the base record; that cast throws if the record has another
    /// type.
    /// </summary>
    public new BuffSelfTriggerBeenHealedCA ca = null!;

    public BuffSelfTriggerBeenHealed(BuffSelfTriggerBeenHealedCA ca) : base(ca) { }

    public override void Init()
    {
        base.Init();
        ca = (BuffSelfTriggerBeenHealedCA)base.ca;
    }
}

/// <summary>Answers hits.</summary>
public class BuffSefTriggerGetDamage : BuffSelfTriggerBase
{
    /// <summary>
    /// Needs no settings of its own, so the general record is enough.
    /// </summary>
    public BuffSefTriggerGetDamage(BuffSustainCA ca) : base(ca) { }
}

/// <summary>Answers the hit that would kill.</summary>
public class BuffSelfTriggerGetDeadlyDamage : BuffSelfTriggerBase
{
    public BuffSelfTriggerGetDeadlyDamage(BuffSustainCA ca) : base(ca) { }
}

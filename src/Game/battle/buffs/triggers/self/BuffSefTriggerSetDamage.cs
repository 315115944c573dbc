/// <summary>Adds to what its holder's hits do: a buff for the holder, and one for whoever is hit.</summary>
public class BuffSefTriggerSetDamage(BuffSefTriggerSetDamageCA ca) : BuffSelfTriggerBase(ca, "SetDamage")
{
    public new BuffSefTriggerSetDamageCA ca = ca;

    public void Add2Buff(Unit damageTarget)
    {
        if (!BeginCooldown())
            return;
        AddNext(ca.buffId.id, target);
        AddNext(ca.targetBuffId.id, damageTarget);
    }
}

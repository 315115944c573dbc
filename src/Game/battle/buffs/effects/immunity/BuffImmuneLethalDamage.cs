/// <summary>Keeps away the hit that would kill.</summary>
public class BuffImmuneLethalDamage(BuffImmuneLethalDamageCA ca) : BuffSustain(ca, "ImmuneLethalDamage")
{
    public new BuffImmuneLethalDamageCA ca = ca;

    public void AddBuff()
    {
        if (ca.buff.id > 0)
            AddNext(ca.buff.id, target);
    }
}

/// <summary>Keeps hits away from its holder, and may answer each with a buff.</summary>
public class BuffImmuneDamage(BuffImmuneDamageCA ca) : BuffSustain(ca, "ImmuneDamage")
{
    public new BuffImmuneDamageCA ca = ca;

    /// <summary>Whether the hit is kept away. The buff's own answer gets through.</summary>
    public bool TryImmuneDamage(BuffDamage buff)
    {
        if (buff.ca.id == ca.buff.id)
            return false;
        DoImmuneDamage(buff);
        if (ca.isImmuneOnlyOne)
            Dispel(levelMax, false);
        return true;
    }

    public virtual void DoImmuneDamage(BuffDamage buff) => AddBuff(buff);

    public void AddBuff(BuffDamage buff)
    {
        if (ca.buff.id < 1 || owner is null)
            return;
        if (ca.isFromSelf)
            Give(_buffFactory.Produce(
                ca.buff.id, buff.owner, buff.GetSnapshot(), buff.action, owner, buff.positionSN, buff.isSkill, buff.from, buff.fromUnitSID), owner);
        else
            AddNext(ca.buff.id, owner);
    }
}

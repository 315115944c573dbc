/// <summary>Answers only certain hits.</summary>
public class BuffImmuneDamageAddBuffById(BuffImmuneDamageAddBuffByIdCA ca) : BuffImmuneDamage(ca)
{
    public new BuffImmuneDamageAddBuffByIdCA ca = ca;

    public override void DoImmuneDamage(BuffDamage buff)
    {
        if (buff.ca.id == ca.specificBuff.id)
            AddBuff(buff);
    }
}

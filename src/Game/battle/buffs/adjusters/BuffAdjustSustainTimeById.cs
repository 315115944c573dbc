/// <summary>Changes how long buffs of one record last.</summary>
public class BuffAdjustSustainTimeById(BuffAdjustSustainTimeByIdCA ca) : BuffAdjustSustainBase(ca)
{
    public new BuffAdjustSustainTimeByIdCA ca = ca;

    public override bool Compare(BuffSustain buff) => buff.ca.id == ca.buff.id;
}

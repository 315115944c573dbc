/// <summary>Changes how long buffs of one group last.</summary>
public class BuffAdjustSustainTimeByBuffTypeSustain(BuffAdjustSustainTimeByBuffTypeSustainCA ca) : BuffAdjustSustainBase(ca)
{
    public new BuffAdjustSustainTimeByBuffTypeSustainCA ca = ca;

    public override bool Compare(BuffSustain buff) => buff.ca.buffTypeFO.id == ca.buffType.id;
}

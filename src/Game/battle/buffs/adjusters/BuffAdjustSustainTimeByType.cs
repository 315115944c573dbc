/// <summary>Changes how long buffs of one effect type last.</summary>
public class BuffAdjustSustainTimeByType(BuffAdjustSustainTimeByTypeCA ca) : BuffAdjustSustainBase(ca)
{
    public new BuffAdjustSustainTimeByTypeCA ca = ca;

    public override bool Compare(BuffSustain buff) => buff.effectType == ca.buffType;
}

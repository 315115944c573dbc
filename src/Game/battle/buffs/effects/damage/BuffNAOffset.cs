/// <summary>Makes its holder's normal attacks stronger or weaker.</summary>
public class BuffNAOffset(BuffNAOffsetCA ca) : BuffSustain(ca, "NAOffset")
{
    public new BuffNAOffsetCA ca = ca;

    public long naOffsetSN { get; private set; }

    public override void CountSkillParam()
    {
        base.CountSkillParam();
        naOffsetSN = ParamOr(ca.valueTag, ca.valueSN);
    }
}

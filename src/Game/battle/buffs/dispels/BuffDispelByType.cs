/// <summary>Takes levels from the buffs of one effect type together.</summary>
public class BuffDispelByType(BuffDispelByTypeCA ca) : BuffDispelBase(ca)
{
    public new BuffDispelByTypeCA ca = ca;

    protected override int DispelFrom(IBuffSystem holder) => holder.Dispel(ca.targetSpecialType, ca.dispelTime);
}

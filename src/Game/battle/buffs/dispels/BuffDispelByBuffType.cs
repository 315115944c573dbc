/// <summary>Takes levels from the buff that holds a group's place.</summary>
public class BuffDispelByBuffType(BuffDispelByBuffTypeCA ca) : BuffDispelBase(ca)
{
    public new BuffDispelByBuffTypeCA ca = ca;

    protected override int DispelFrom(IBuffSystem holder) => holder.DispelByBuffType(ca.targetBuffTypeId.id, ca.dispelTime, ca.isTriggerDispelEffect);
}

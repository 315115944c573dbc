/// <summary>Ends all good buffs, or all bad ones.</summary>
public class BuffDispelByBaseEffect(BuffDispelByBaseEffectCA ca) : BuffDispelBase(ca)
{
    public new BuffDispelByBaseEffectCA ca = ca;

    protected override int DispelFrom(IBuffSystem holder) => holder.DispelByBaseEffect(ca.targetEffect, ca.isIncludeCantDispel, ca.isTriggerDispelEffect);
}

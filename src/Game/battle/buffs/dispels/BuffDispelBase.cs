/// <summary>Takes levels from certain buffs of its holder, and notes how many for later buffs of the action.</summary>
public abstract class BuffDispelBase(BuffDispelBaseCA ca) : BuffBase(ca)
{
    public new BuffDispelBaseCA ca = ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        AddSnapshotValueSN(SafeMath.IntToSafeNumber(DispelFrom(target)), "DispelLevel", "Number");
        OnEnd();
        return 0;
    }

    /// <summary>Says how many levels have gone.</summary>
    protected abstract int DispelFrom(IBuffSystem holder);
}

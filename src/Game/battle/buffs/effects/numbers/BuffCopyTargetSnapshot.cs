/// <summary>Lets the rest of the action use the numbers of a buff that its target holds.</summary>
public class BuffCopyTargetSnapshot(BuffCopyTargetSnapshotCA ca) : BuffBase(ca)
{
    public new BuffCopyTargetSnapshotCA ca => (BuffCopyTargetSnapshotCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if ((target as Unit)?.buffSystem.GetSpecifiedBuff(ca.targetBuffId.id)?.GetSnapshot() is { } values)
            snapshot!.Clone(values, true);
        return 0;
    }
}

/// <summary>The record of the buff whose numbers are used.</summary>
public class BuffCopyTargetSnapshotCA : BuffBaseCA
{
    [Reference<BuffFactory>("指定buff")] public FactoryOrder targetBuffId = new();
}

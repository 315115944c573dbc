/// <summary>Replaces the action's snapshot by that of a buff on its target.</summary>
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

/// <summary>The record of the buff whose snapshot is used.</summary>
public class BuffCopyTargetSnapshotCA : BuffBaseCA
{
    [Reference<BuffFactory>("指定buff")] public FactoryOrder targetBuffId = new();
}

/// <summary>Changes one value of the snapshot for the rest of the action.</summary>
public class BuffChangeSnapshot(BuffChangeSnapshotCA ca) : BuffBase(ca)
{
    public new BuffChangeSnapshotCA ca => (BuffChangeSnapshotCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        snapshot!.AddAttributeBase(ca.offsetValue_SN, ca.attributeType, ca.numType);
        return 0;
    }
}

/// <summary>The record of a changed value in the snapshot.</summary>
public class BuffChangeSnapshotCA : BuffBaseCA
{
    public string attributeType = "";
    public string numType = "";
    public long offsetValue_SN;
}

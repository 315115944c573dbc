/// <summary>Changes one number for the rest of the action.</summary>
public class BuffChangeSnapshot(BuffChangeSnapshotCA ca) : BuffBase(ca)
{
    public new BuffChangeSnapshotCA ca = ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        snapshot!.AddAttributeBase(ca.offsetValue_SN, ca.attributeType, ca.numType);
        return 0;
    }
}

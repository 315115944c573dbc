/// <summary>Forgets the hits that its owner has taken.</summary>
public class BuffResetGetHitDamageRecord(BuffResetGetHitDamageRecordCA ca) : BuffBase(ca)
{
    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        owner?.property.SetAttributeBase(0, "GetHitDmgRecord", "Number");
        return 0;
    }
}

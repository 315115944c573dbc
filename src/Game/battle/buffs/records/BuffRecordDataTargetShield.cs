/// <summary>Notes what is left of its holder's shields.</summary>
public class BuffRecordDataTargetShield(BuffRecordDataTargetShieldCA ca) : BuffRecordMeasure(ca)
{
    public new BuffRecordDataTargetShieldCA ca = ca;

    protected override long? MeasureSN(IBuffSystem holder) => (holder as Unit)?.CountShield(ca.buffShieldList);
}

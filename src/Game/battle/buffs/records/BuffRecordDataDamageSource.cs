/// <summary>Notes a number from which hits start.</summary>
public class BuffRecordDataDamageSource(BuffRecordDataDamageSourceCA ca) : BuffRecordMeasure(ca)
{
    public new BuffRecordDataDamageSourceCA ca = ca;

    protected override long? MeasureSN(IBuffSystem holder) =>
        Formula.GetValueSNBySource(ca.source, SafeMath.safeNumberTime, snapshot!, false, holder as Unit, owner);
}

/// <summary>Notes how many units of a kind are around its holder.</summary>
public class BuffRecordDataUnitCountByTag(BuffRecordDataUnitCountByTagCA ca) : BuffRecordMeasure(ca)
{
    public new BuffRecordDataUnitCountByTagCA ca = ca;

    protected override long? MeasureSN(IBuffSystem holder) =>
        holder is Unit unit && owner is not null ? SafeMath.IntToSafeNumber(ca.CountAround(unit, owner)) : null;
}

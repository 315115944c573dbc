/// <summary>Notes how many levels of a buff somebody has, unless there are none.</summary>
public class BuffRecordBuffLevel(BuffRecordBuffLevelCA ca) : BuffRecordMeasure(ca)
{
    public new BuffRecordBuffLevelCA ca = ca;

    protected override long? MeasureSN(IBuffSystem holder) =>
        (ca.targetType == "Owner" ? owner : holder)?.buffSystem.GetBuffLevel(ca.buffId.id) is > 0 and var levels ? SafeMath.IntToSafeNumber(levels) : null;
}

/// <summary>Notes what the card that holds it costs.</summary>
public class BuffRecordCardCost(BuffRecordCardCostCA ca) : BuffRecordMeasure(ca)
{
    public new BuffRecordCardCostCA ca = ca;

    protected override long? MeasureSN(IBuffSystem holder) => (holder as CardProperty)?.GetCostSN(ca.isIgnoreLockCost);
}

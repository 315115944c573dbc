/// <summary>Notes how much dearer the card is than by its record.</summary>
public class BuffRecordAdjustCardCost(BuffRecordAdjustCardCostCA ca) : BuffRecordMeasure(ca)
{
    protected override long? MeasureSN(IBuffSystem holder) =>
        snapshot!.targetCard?.cardProperty is { card: { } card } held ? held.GetCostSN(true) - card.ca.cost_SN : null;
}

/// <summary>Notes how many zones of a kind lie on the ground.</summary>
public class BuffRecordEnvCountByID(BuffRecordEnvCountByIDCA ca) : BuffRecordMeasure(ca)
{
    public new BuffRecordEnvCountByIDCA ca = ca;

    protected override long? MeasureSN(IBuffSystem holder) =>
        SafeMath.IntToSafeNumber(Partner.ManagerOrNone<WeatherManager>()?.GetEnvCountByID(ca.env.id) ?? 0);
}

/// <summary>Measures one thing and notes it, or leaves the note as it is where there is nothing to measure.</summary>
public abstract class BuffRecordMeasure(BuffRecordDataBaseCA ca) : BuffRecordDataBase(ca)
{
    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (MeasureSN(target) is { } valueSN)
            RecordData(valueSN, false);
        OnEnd();
        return 0;
    }

    protected abstract long? MeasureSN(IBuffSystem holder);
}

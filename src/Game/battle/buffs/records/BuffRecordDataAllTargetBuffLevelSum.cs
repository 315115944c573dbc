/// <summary>Notes how many levels of a buff the action's targets have together.</summary>
public class BuffRecordDataAllTargetBuffLevelSum(BuffRecordDataAllTargetBuffLevelSumCA ca) : BuffRecordMeasure(ca)
{
    public new BuffRecordDataAllTargetBuffLevelSumCA ca = ca;

    protected override long? MeasureSN(IBuffSystem holder)
    {
        var levels = 0;
        foreach (var unit in snapshot!.targetList)
            levels += unit.buffSystem.GetBuffLevel(ca.buffFO.id);
        return SafeMath.IntToSafeNumber(levels);
    }
}

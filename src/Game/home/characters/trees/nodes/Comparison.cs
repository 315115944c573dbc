namespace Simple.BehaviorTree;

/// <summary>Asks something of values and keeps the answer where the record wants it.</summary>
public abstract class Comparison<TRecord> : Conditional where TRecord : ComparisonCA
{
    public TRecord CfgEx => (TRecord)Cfg;

    protected abstract bool Test(TRecord cfg);

    protected override enNodeState OnExecute(enExecute executeType)
    {
        var answer = Test(CfgEx);
        if (CfgEx.ret.region != enValueRegion.constant)
            SetValue(CfgEx.ret, answer);
        return answer || CfgEx.alwaysSuccess ? enNodeState.success : enNodeState.failure;
    }
}

namespace Simple.BehaviorTree;

/// <summary>Does what its record says.</summary>
public abstract class Deed<TRecord> : Aciton where TRecord : NodeCA
{
    public TRecord CfgEx => (TRecord)Cfg;

    protected abstract enNodeState Do(TRecord cfg);

    protected override enNodeState OnExecute(enExecute executeType) => Do(CfgEx);
}

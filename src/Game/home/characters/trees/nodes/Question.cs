namespace Simple.BehaviorTree;

/// <summary>Asks what its record says.</summary>
public abstract class Question<TRecord> : Conditional where TRecord : ConditionalCA
{
    public TRecord CfgEx => (TRecord)Cfg;

    protected abstract bool Test(TRecord cfg);

    protected override enNodeState OnExecute(enExecute executeType) => Tell(Test(CfgEx));
}

namespace Simple.BehaviorTree;

/// <summary>Runs its children in turn until one succeeds.</summary>
public class Selector : Composite
{
    private enNodeState m_lastNodeState;

    public SelectorCA CfgEx => (SelectorCA)Cfg;

    public override void OnChildPop(int childIdx, enNodeState childState)
    {
        if (IsFinished(childIdx, childState))
            m_lastNodeState = childState;
    }

    protected override void OnPush() => m_lastNodeState = enNodeState.failure;

    protected override int OnGetNextChildIdx(int counter) => m_lastNodeState == enNodeState.failure ? base.OnGetNextChildIdx(counter) : -1;

    protected override enNodeState OnExecute(enExecute executeType) => m_lastNodeState;
}

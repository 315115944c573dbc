namespace Simple.BehaviorTree;

/// <summary>Runs its children in turn until one fails.</summary>
public class Sequence : Composite
{
    private enNodeState m_lastNodeState;

    public SequenceCA CfgEx => (SequenceCA)Cfg;

    public override void OnChildPop(int childIdx, enNodeState childState)
    {
        if (IsFinished(childIdx, childState))
            m_lastNodeState = childState;
    }

    protected override void OnPush() => m_lastNodeState = enNodeState.success;

    protected override int OnGetNextChildIdx(int counter) => m_lastNodeState == enNodeState.success ? base.OnGetNextChildIdx(counter) : -1;

    protected override enNodeState OnExecute(enExecute executeType) => m_lastNodeState;
}

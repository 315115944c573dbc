namespace Simple.BehaviorTree;

/// <summary>Runs its children again and again; a failure ends only its round.</summary>
public class Repeater : Decorator
{
    private int m_count;
    private enNodeState m_lastNodeState;

    public RepeaterCA CfgEx => (RepeaterCA)Cfg;

    private bool CanLoop => GetValue(CfgEx.loop) is var loop && (loop == -1 || m_count < loop);

    public override void OnChildPop(int childIdx, enNodeState childState)
    {
        if (IsFinished(childIdx, childState))
            m_lastNodeState = childState;
    }

    protected override void OnPush()
    {
        m_count = 1;
        m_lastNodeState = enNodeState.success;
    }

    protected override int OnGetNextChildIdx(int counter)
    {
        var hasFailed = m_lastNodeState != enNodeState.success;
        if (hasFailed && !CanLoop)
            return -1;
        if (hasFailed || m_childCounter >= ChildrenIdx.Count && ChildrenIdx.Count > 0 && CanLoop)
        {
            m_childCounter = 0;
            m_count++;
            m_lastNodeState = enNodeState.success;
        }
        return base.OnGetNextChildIdx(m_childCounter);
    }

    protected override enNodeState OnExecute(enExecute executeType) => m_lastNodeState;
}

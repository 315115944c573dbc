namespace Simple.BehaviorTree;

/// <summary>Runs one of its children, drawn anew each time.</summary>
public class RandomSelect : Composite
{
    private int m_curIdx = -1;
    private enNodeState m_lastNodeState;

    public RandomSelectCA CfgEx => (RandomSelectCA)Cfg;

    public override void OnChildPop(int childIdx, enNodeState childState)
    {
        if (!IsFinished(childIdx, childState))
            return;
        m_curIdx = -1;
        m_lastNodeState = childState;
    }

    protected override void OnPush()
    {
        m_lastNodeState = enNodeState.success;
        m_curIdx = ChildrenIdx.Count == 0 ? -1 : KX.Basic.Random.Range(0, ChildrenIdx.Count);
        // One that is to be skipped would be offered for ever.
        if (m_curIdx != -1 && Tree.GetNode(ChildrenIdx[m_curIdx]).Cfg.Ingore)
            m_curIdx = -1;
    }

    protected override int OnGetNextChildIdx(int counter) =>
        m_lastNodeState == enNodeState.success && m_curIdx != -1 ? ChildrenIdx[m_curIdx] : -1;

    protected override enNodeState OnExecute(enExecute executeType) => m_lastNodeState;
}

/// <summary>One child by chance.</summary>
public class RandomSelectCA : ParentNodeCA;

namespace Simple.BehaviorTree;

/// <summary>Runs one of its children, chosen at random each time.</summary>
public class RandomSelect : Composite
{
    private int _curIdx = -1;
    private enNodeState _lastNodeState;

    public RandomSelectCA CfgEx => (RandomSelectCA)Cfg;

    public override void OnChildPop(int childIdx, enNodeState childState)
    {
        if (!IsFinished(childIdx, childState))
            return;
        _curIdx = -1;
        _lastNodeState = childState;
    }

    protected override void OnPush()
    {
        _lastNodeState = enNodeState.success;
        _curIdx = ChildrenIdx.Count == 0 ? -1 : KX.Basic.Random.Range(0, ChildrenIdx.Count);
        // A skipped child would be returned again and again, in an endless loop.
        if (_curIdx != -1 && Tree.GetNode(ChildrenIdx[_curIdx]).Cfg.Ingore)
            _curIdx = -1;
    }

    protected override int OnGetNextChildIdx(int counter) =>
        _lastNodeState == enNodeState.success && _curIdx != -1 ? ChildrenIdx[_curIdx] : -1;

    protected override enNodeState OnExecute(enExecute executeType) => _lastNodeState;
}

/// <summary>One child at random.</summary>
public class RandomSelectCA : ParentNodeCA;

namespace Simple.BehaviorTree;

/// <summary>Runs one of its children, chosen at random each time.</summary>
public class RandomSelect : Composite
{
    private int _chosenIdx = -1;
    private enNodeState _lastNodeState;

    public RandomSelectCA CfgEx => (RandomSelectCA)Cfg;

    public override void OnChildPop(int childIdx, enNodeState childState)
    {
        if (!IsFinished(childIdx, childState))
            return;
        _chosenIdx = -1;
        _lastNodeState = childState;
    }

    protected override void OnPush()
    {
        _lastNodeState = enNodeState.success;
        _chosenIdx = ChildrenIdx.Count == 0 ? -1 : KX.Basic.Random.Range(0, ChildrenIdx.Count);
        // A skipped child would be returned again and again, in an endless loop.
        if (_chosenIdx != -1 && Tree.GetNode(ChildrenIdx[_chosenIdx]).Cfg.Ingore)
            _chosenIdx = -1;
    }

    protected override int OnGetNextChildIdx(int counter) =>
        _lastNodeState == enNodeState.success && _chosenIdx != -1 ? ChildrenIdx[_chosenIdx] : -1;

    protected override enNodeState OnExecute(enExecute executeType) => _lastNodeState;
}

/// <summary>One child at random.</summary>
public class RandomSelectCA : ParentNodeCA;

namespace Simple.BehaviorTree;

/// <summary>Runs its children in turn until one fails.</summary>
public class Sequence : Composite
{
    private enNodeState _lastNodeState;

    public SequenceCA CfgEx => (SequenceCA)Cfg;

    public override void OnChildPop(int childIdx, enNodeState childState)
    {
        if (IsFinished(childIdx, childState))
            _lastNodeState = childState;
    }

    protected override void OnPush() => _lastNodeState = enNodeState.success;

    protected override int OnGetNextChildIdx(int counter) => _lastNodeState == enNodeState.success ? base.OnGetNextChildIdx(counter) : -1;

    protected override enNodeState OnExecute(enExecute executeType) => _lastNodeState;
}

/// <summary>One child after the other, until one fails.</summary>
public class SequenceCA : ParentNodeCA;

/// <summary>Runs its children in turn until one succeeds.</summary>
public class Selector : Composite
{
    private enNodeState _lastNodeState;

    public SelectorCA CfgEx => (SelectorCA)Cfg;

    public override void OnChildPop(int childIdx, enNodeState childState)
    {
        if (IsFinished(childIdx, childState))
            _lastNodeState = childState;
    }

    protected override void OnPush() => _lastNodeState = enNodeState.failure;

    protected override int OnGetNextChildIdx(int counter) => _lastNodeState == enNodeState.failure ? base.OnGetNextChildIdx(counter) : -1;

    protected override enNodeState OnExecute(enExecute executeType) => _lastNodeState;
}

/// <summary>One child after the other, until one succeeds.</summary>
public class SelectorCA : ParentNodeCA;

/// <summary>Runs its children in parallel until all have succeeded at once.</summary>
public class Parallel : Composite
{
    public ParallelCA CfgEx => (ParallelCA)Cfg;

    public override bool CanRuning => true;

    protected override int OnGetNextChildIdx(int counter) => -1;

    protected override enNodeState OnExecute(enExecute executeType)
    {
        if (ChildrenIdx.TrueForAll(idx => Tree.GetNode(idx).State == enNodeState.success))
            return enNodeState.success;
        foreach (var idx in ChildrenIdx)
            if (Tree.GetNode(idx) is { IsInStack: false, Cfg.ingore: false })
                Tree.AddStack(idx);
        return enNodeState.running;
    }

    // Children that still run must not outlive this node.
    protected override void OnPop() => Tree.CloseStacksBelow(this);
}

/// <summary>All children in parallel.</summary>
public class ParallelCA : ParentNodeCA;

/// <summary>Inverts its child's result.</summary>
public class Inverter : Decorator
{
    private enNodeState _lastNodeState;

    public InverterCA CfgEx => (InverterCA)Cfg;

    public override void OnChildPop(int childIdx, enNodeState childState) => _lastNodeState = childState;

    protected override void OnPush() => _lastNodeState = enNodeState.success;

    protected override enNodeState OnExecute(enExecute executeType) => _lastNodeState switch
    {
        enNodeState.success => enNodeState.failure,
        enNodeState.failure => enNodeState.success,
        var other => other,
    };
}

/// <summary>The opposite of its child.</summary>
public class InverterCA : DecoratorCA;

/// <summary>Always fails.</summary>
public class Failure : Decorator
{
    public FailureCA CfgEx => (FailureCA)Cfg;

    protected override enNodeState OnExecute(enExecute executeType) => enNodeState.failure;
}

/// <summary>Failure, whatever its child's result.</summary>
public class FailureCA : DecoratorCA;

/// <summary>Always succeeds.</summary>
public class Success : Decorator
{
    public SuccessCA CfgEx => (SuccessCA)Cfg;

    protected override enNodeState OnExecute(enExecute executeType) => enNodeState.success;
}

/// <summary>Success, whatever its child's result.</summary>
public class SuccessCA : DecoratorCA;

/// <summary>Compares a timestamp with the current time, both in ticks.</summary>
public class TimeLimit : Comparison<TimeLimitCA>
{
    protected override bool Test(TimeLimitCA cfg) =>
        Math.Abs((float)DateTime.Now.Ticks - GetValue(cfg.v)) >= cfg.limit == cfg.overSuccess;
}

/// <summary>Asks whether a timestamp is far from the current time.</summary>
public class TimeLimitCA : ComparisonCA
{
    public Value<float> v = new(0, enValueRegion.tree);
    public float limit = 1;
    public bool overSuccess = true;
}

/// <summary>Runs its children repeatedly; a failure ends only the current round.</summary>
public class Repeater : Decorator
{
    private int _count;
    private enNodeState _lastNodeState;

    public RepeaterCA CfgEx => (RepeaterCA)Cfg;

    private bool CanLoop => GetValue(CfgEx.loop) is var loop && (loop == -1 || _count < loop);

    public override void OnChildPop(int childIdx, enNodeState childState)
    {
        if (IsFinished(childIdx, childState))
            _lastNodeState = childState;
    }

    protected override void OnPush()
    {
        _count = 1;
        _lastNodeState = enNodeState.success;
    }

    protected override int OnGetNextChildIdx(int counter)
    {
        var hasFailed = _lastNodeState != enNodeState.success;
        if (hasFailed && !CanLoop)
            return -1;
        if (hasFailed || m_childCounter >= ChildrenIdx.Count && ChildrenIdx.Count > 0 && CanLoop)
        {
            m_childCounter = 0;
            _count++;
            _lastNodeState = enNodeState.success;
        }
        return base.OnGetNextChildIdx(m_childCounter);
    }

    protected override enNodeState OnExecute(enExecute executeType) => _lastNodeState;
}

/// <summary>Its child several times; -1 for ever.</summary>
public class RepeaterCA : DecoratorCA
{
    public Value<int> loop = new(1, enValueRegion.constant);
}

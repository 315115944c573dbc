namespace Simple.BehaviorTree;

/// <summary>Adds one to a shared number while its child runs.</summary>
public class RunningCounter : Decorator
{
    private enNodeState _lastNodeState;

    public RunningCounterCA CfgEx => (RunningCounterCA)Cfg;

    public override void OnChildPop(int childIdx, enNodeState childState) => _lastNodeState = childState;

    protected override void OnPush()
    {
        _lastNodeState = enNodeState.success;
        SetValue(CfgEx.counter, GetValue(CfgEx.counter) + 1);
    }

    protected override void OnPop() => SetValue(CfgEx.counter, GetValue(CfgEx.counter) - 1);

    protected override enNodeState OnExecute(enExecute executeType) => _lastNodeState;
}

/// <summary>The number that counts the running children.</summary>
public class RunningCounterCA : DecoratorCA
{
    public Value<int> counter = new(0, enValueRegion.tree);
}

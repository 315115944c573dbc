namespace Simple.BehaviorTree;

/// <summary>Adds one to a character's flag while its child node runs.</summary>
public class RoleFlagCounter : Decorator
{
    private enNodeState _lastNodeState = enNodeState.success;

    public RoleFlagCounterCA CfgEx => (RoleFlagCounterCA)Cfg;

    public override void OnChildPop(int childIdx, enNodeState childState) => _lastNodeState = childState;

    protected override void OnPush()
    {
        _lastNodeState = enNodeState.success;
        Count(1);
    }

    protected override void OnPop() => Count(-1);

    protected override enNodeState OnExecute(enExecute executeType) => _lastNodeState;

    private void Count(int change)
    {
        if (CfgEx.flag != "")
            GetValue(CfgEx.r)?.AddFlag(CfgEx.flag, change);
    }
}

/// <summary>The character, and the flag to count.</summary>
public class RoleFlagCounterCA : DecoratorCA
{
    public ValueCharacter r = new(enValueRegion.constant);
    public string flag = "";
}

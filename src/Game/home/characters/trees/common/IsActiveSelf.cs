namespace Simple.BehaviorTree;

/// <summary>Succeeds while an object of the scene is switched on.</summary>
public class IsActiveSelf : Conditional
{
    public IsActiveSelfCA CfgEx => (IsActiveSelfCA)Cfg;

    protected override enNodeState OnExecute(enExecute executeType) =>
        GetValue(CfgEx.go) is { } target && Alive(target) && target.ActiveSelf ? enNodeState.success : enNodeState.failure;
}

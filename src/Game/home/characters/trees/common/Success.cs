namespace Simple.BehaviorTree;

/// <summary>Always succeeds.</summary>
public class Success : Decorator
{
    public SuccessCA CfgEx => (SuccessCA)Cfg;

    protected override enNodeState OnExecute(enExecute executeType) => enNodeState.success;
}

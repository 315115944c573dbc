namespace Simple.BehaviorTree;

/// <summary>Always fails.</summary>
public class Failure : Decorator
{
    public FailureCA CfgEx => (FailureCA)Cfg;

    protected override enNodeState OnExecute(enExecute executeType) => enNodeState.failure;
}

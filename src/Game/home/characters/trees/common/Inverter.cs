namespace Simple.BehaviorTree;

/// <summary>Turns its child's result round.</summary>
public class Inverter : Decorator
{
    private enNodeState m_lastNodeState;

    public InverterCA CfgEx => (InverterCA)Cfg;

    public override void OnChildPop(int childIdx, enNodeState childState) => m_lastNodeState = childState;

    protected override void OnPush() => m_lastNodeState = enNodeState.success;

    protected override enNodeState OnExecute(enExecute executeType) => m_lastNodeState switch
    {
        enNodeState.success => enNodeState.failure,
        enNodeState.failure => enNodeState.success,
        var other => other,
    };
}

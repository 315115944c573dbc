namespace Simple.BehaviorTree;

/// <summary>What characters queue for.</summary>
public enum enBehaviourType
{
    order,
    takeOrder,
    takePhoto,
}

namespace Simple.BehaviorTree;

/// <summary>What people queue for.</summary>
public enum enBehaviourType
{
    order,
    takeOrder,
    takePhoto,
}

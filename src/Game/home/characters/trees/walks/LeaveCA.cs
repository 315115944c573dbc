namespace Simple.BehaviorTree;

/// <summary>The ways out.</summary>
public class LeaveCA : NodeCA
{
    public List<Vector2> exitPos = [];
}

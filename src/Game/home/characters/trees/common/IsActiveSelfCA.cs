namespace Simple.BehaviorTree;

/// <summary>Asks whether an object is switched on.</summary>
public class IsActiveSelfCA : ConditionalCA
{
    public ValueSceneObject go = new();
}

namespace Simple.BehaviorTree;

/// <summary>Who may be at the desk.</summary>
public class CheckRoleReceptionistCA : NodeCA
{
    public ValueCharacter role = new(enValueRegion.tree);
}

namespace Simple.BehaviorTree;

/// <summary>Traits that somebody may have.</summary>
public class CheckRoleTagCA : NodeCA
{
    public ValueCharacter role = new(enValueRegion.tree);
    public List<int> attrTags = [];
}

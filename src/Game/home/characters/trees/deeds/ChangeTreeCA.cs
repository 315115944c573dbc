namespace Simple.BehaviorTree;

/// <summary>Whose behaviour changes, and to which; none ends it, "last" is the one before.</summary>
public class ChangeTreeCA : NodeCA
{
    public ValueCharacter target = new(enValueRegion.tree);
    public string aiTree = "";
}

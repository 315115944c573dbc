namespace Simple.BehaviorTree;

/// <summary>Somebody to remember under another name.</summary>
public class SetCharacterValueCA : NodeCA
{
    public ValueCharacter roleA = new(enValueRegion.tree);
    public ValueCharacter roleB = new(enValueRegion.tree);
}

namespace Simple.BehaviorTree;

/// <summary>Who may be of the crew.</summary>
public class SetTrainmanCA : NodeCA
{
    public ValueCharacter tar = new(enValueRegion.tree);
    public Value<bool> isTrainman = new(false, enValueRegion.tree);
}

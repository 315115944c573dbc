namespace Simple.BehaviorTree;

/// <summary>Who of those nearby would do.</summary>
public class FindRoleByRangeCA : ConditionalCA
{
    public ValueCharacter character1 = new(enValueRegion.tree);
    public ValueCharacter Character2 = new(enValueRegion.tree);
    public Value<int> maxNumber = new(1, enValueRegion.tree);
    public List<string> attrTags = [];
    public List<string> filterTags = [];
}

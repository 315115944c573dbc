namespace Simple.BehaviorTree;

/// <summary>What to use, and how long.</summary>
public class DoWorkCA : NodeCA
{
    public ValueFurniture fur = new(enValueRegion.tree);
    public Value<float> time = new(1, enValueRegion.constant);
    public Value<int> count = new(1, enValueRegion.constant);
}

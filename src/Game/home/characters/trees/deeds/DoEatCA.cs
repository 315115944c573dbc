namespace Simple.BehaviorTree;

/// <summary>Where to eat, and how long.</summary>
public class DoEatCA : NodeCA
{
    public ValueFurniture fur = new(enValueRegion.tree);
    public Value<float> time = new(1, enValueRegion.constant);
    public Value<int> count = new(1, enValueRegion.constant);
    public Value<bool> skipCheckBone = new(true, enValueRegion.constant);
}

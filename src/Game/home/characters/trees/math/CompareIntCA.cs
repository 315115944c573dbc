namespace Simple.BehaviorTree;

/// <summary>Two whole numbers to compare.</summary>
public class CompareIntCA : ComparisonCA
{
    public Value<int> v1 = new(0, enValueRegion.constant);
    public Value<int> v2 = new(0, enValueRegion.constant);
    public enCompare comp;
}

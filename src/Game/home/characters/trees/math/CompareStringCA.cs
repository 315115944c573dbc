namespace Simple.BehaviorTree;

/// <summary>Two texts to compare.</summary>
public class CompareStringCA : ComparisonCA
{
    public Value<string> v1 = new("", enValueRegion.constant);
    public Value<string> v2 = new("", enValueRegion.constant);
    public enBoolCompare comp;
}

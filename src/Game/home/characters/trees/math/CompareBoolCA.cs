namespace Simple.BehaviorTree;

/// <summary>Two flags to compare.</summary>
public class CompareBoolCA : ComparisonCA
{
    public static readonly string[] CompareTypeNames = ["等于", "不等于"];

    public Value<bool> v1 = new(true, enValueRegion.constant);
    public Value<bool> v2 = new(true, enValueRegion.constant);
    public enBoolCompare comp;
}

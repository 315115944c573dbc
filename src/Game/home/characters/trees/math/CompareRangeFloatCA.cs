namespace Simple.BehaviorTree;

/// <summary>A broken number and the range it may lie in, both ends included.</summary>
public class CompareRangeFloatCA : ComparisonCA
{
    public static readonly string[] CompareTypeNames = ["范围内", "范围外"];

    public Value<float> v = new(0, enValueRegion.tree);
    public float left;
    public float right = 1;
    public enCompRange comp;
}

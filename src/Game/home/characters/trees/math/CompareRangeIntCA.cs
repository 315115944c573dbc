namespace Simple.BehaviorTree;

/// <summary>A whole number and the range it may lie in, both ends included.</summary>
public class CompareRangeIntCA : ComparisonCA
{
    public Value<int> v = new(0, enValueRegion.tree);
    public int left;
    public int right = 1;
    public enCompRange comp;
}

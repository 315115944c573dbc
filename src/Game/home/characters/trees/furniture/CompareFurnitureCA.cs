namespace Simple.BehaviorTree;

/// <summary>Two pieces that may be the same.</summary>
public class CompareFurnitureCA : ComparisonCA
{
    public static readonly string[] CompareTypeNames = ["等于", "不等于"];

    public ValueFurniture v1 = new(enValueRegion.tree);
    public ValueFurniture v2 = new(enValueRegion.tree);
    public enCompareObj comp;
}

namespace Simple.BehaviorTree;

/// <summary>Two broken numbers to compare.</summary>
public class CompareFloatCA : ComparisonCA
{
    public static readonly string[] CompareTypeNames = ["等于", "大于", "大于等于", "小于", "小于等于", "不等于"];

    public Value<float> v1 = new(0, enValueRegion.constant);
    public Value<float> v2 = new(0, enValueRegion.constant);
    public enCompare comp;
}

namespace Simple.BehaviorTree;

/// <summary>Two who may be the same.</summary>
public class CompareRoleCfg : ComparisonCA
{
    public ValueCharacter v1 = new(enValueCharacter.none);
    public ValueCharacter v2 = new(enValueRegion.tree);
    public enBoolCompare comp;
}

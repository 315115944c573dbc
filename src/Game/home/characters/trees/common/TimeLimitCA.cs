namespace Simple.BehaviorTree;

/// <summary>Asks whether a moment is far from now.</summary>
public class TimeLimitCA : ComparisonCA
{
    public Value<float> v = new(0, enValueRegion.tree);
    public float limit = 1;
    public bool overSuccess = true;
}

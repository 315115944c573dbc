namespace Simple.BehaviorTree;

/// <summary>Whose flag to look at.</summary>
public class IsRoleFlagExistCA : ComparisonCA
{
    public ValueCharacter r = new(enValueRegion.constant);
    public string flag = "";
}

namespace Simple.BehaviorTree;

/// <summary>A flag that somebody carries while something goes on.</summary>
public class RoleFlagCounterCA : DecoratorCA
{
    public ValueCharacter r = new(enValueRegion.constant);
    public string flag = "";
}

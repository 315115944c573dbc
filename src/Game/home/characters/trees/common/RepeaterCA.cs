namespace Simple.BehaviorTree;

/// <summary>Its child several times; -1 for ever.</summary>
public class RepeaterCA : DecoratorCA
{
    public Value<int> loop = new(1, enValueRegion.constant);
}

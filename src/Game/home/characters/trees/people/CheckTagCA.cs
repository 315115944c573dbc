namespace Simple.BehaviorTree;

/// <summary>A mark of somebody, and a number to compare it with.</summary>
public class CheckTagCA : NodeCA
{
    public ValueCharacter target = new(enValueRegion.tree);
    public Value<string> tagName = new("", enValueRegion.constant);
    public enCompare comp;
    public Value<int> tagValue = new(0, enValueRegion.constant);

    /// <summary>What the editor shows: the number read last, of whomever.</summary>
    public int showValue;
}

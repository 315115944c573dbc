namespace Simple.BehaviorTree;

/// <summary>A mark of somebody, and what becomes of it.</summary>
public class TagActionCA : NodeCA
{
    public Value<string> tagName = new("", enValueRegion.constant);
    public Value<int> tagValue = new(1, enValueRegion.constant);
    public ValueCharacter target = new(enValueRegion.tree);
    public enTagOpt opt;
    public string[] enTagOptName = ["增", "删", "改", "减"];
}

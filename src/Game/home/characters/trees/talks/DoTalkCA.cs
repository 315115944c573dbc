namespace Simple.BehaviorTree;

/// <summary>A picture that somebody thinks of.</summary>
public class DoTalkCA : NodeCA
{
    public ValueCharacter talker = new(enValueRegion.tree);
    public string words = "";
    public Value<float> time = new(3, enValueRegion.constant);
}

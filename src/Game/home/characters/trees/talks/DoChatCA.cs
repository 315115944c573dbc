namespace Simple.BehaviorTree;

/// <summary>Who talks, and how long they wait to be heard.</summary>
public class DoChatCA : NodeCA
{
    public ValueCharacter talker1 = new(enValueRegion.tree);
    public ValueCharacter talker2 = new(enValueRegion.tree);
    public ValueCharacter talker3 = new(enValueRegion.tree);
    public ValueCharacter talker4 = new(enValueRegion.tree);
    public ValueCharacter talker5 = new(enValueRegion.tree);
    public Value<int> talkerNumber = new(2, enValueRegion.constant);
    public Value<float> chatTime = new(10, enValueRegion.constant);
}
